#pragma once
// The features of the game: which are open to the player, which have something new, and where offers belong. A feature opens
// with the lord's level; some are events, which the server switches on.
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"
#include "data/screen_state.h"

// Rows of ConfigSyOpen.
enum class ENameSyOpen {
  势力 = 5,
  日常任务 = 8,
  好友 = 9,
  军务任务 = 17,
  特惠福利 = 18,
  七日登陆 = 20,
  开服活动 = 21,
  签到 = 23,
  七日试炼 = 25,
  长安夺宝 = 27,
  荆州急报 = 28,
  首充福利 = 29,
  冲榜活动 = 30,
  一键收取 = 33,
  武将背包 = 34,
  背包 = 35,
  任务 = 36,
  国家 = 37,
  排行 = 38,
  成长任务 = 39,
  剧情副本 = 40,
  挑战副本 = 41,
  活动副本 = 42,
  体力领取 = 46,
  充值豪礼 = 47,
  摸金寻宝 = 49,
  伤兵补偿 = 70,
  邮件 = 71,
  聊天 = 73,
};

enum class EPreferenceId {
  体力领取 = 1001,
  每日礼包 = 1002,
  等级礼包 = 1003,
  每月礼包 = 1004,
  首冲礼包 = 1005,
  会员卡 = 1006,
  累计购买礼包 = 1007,
  累计充值礼包 = 1008,
  基金 = 2001,
  限时累计充值礼包 = 2002,
  袁绍来袭 = 2003,
  必买礼包 = 2004,
};

enum class ESeasonPeriod { Spring = 1, Summer, Autumn, Winter };

struct ConfigActivityIcon;

namespace GameHelper {

// --- what is open. A feature that the design data doesn't know is locked.
bool CommonCheckIsSystemOpen(ENameSyOpen sys);  // by the level alone
int GetSystemUnlockLevel(ENameSyOpen sys);
bool CheckIsSystemOpen(ENameSyOpen sys, bool showTips = false);  // `showTips`: a prompt tells when it will be
bool CheckIsShowSystem(ENameSyOpen sys);                         // its button shows, be it open or not
bool CheckIsSpecialActivityOpen();

// --- what is new
struct RedDot {
  bool show = false;
  int count = 0;  // 0: a dot without a number
  bool operator==(const RedDot&) const = default;
};
RedDot CheckIsShowRedDot(ENameSyOpen sysType);

// --- the buttons of events on the city screen
const ConfigActivityIcon* ActivityBtnConfig(const std::string& iconName);

// --- offers
const std::vector<EPreferenceId>& GetPreferentialBenefitsIdList(EPreferentialBenefitsType bType);
EPreferentialBenefitsType GetPreferentialBenefitsType(EPreferenceId id);

// --- looked up
int GetStationType(int stationId);                   // of its chapter
std::string GetStationIndexString(int stationId);    // "3-5"
std::vector<Equip> GetWarriorEquipList();            // worn
std::vector<Equip> GetBagEquipList();                // not worn
std::vector<Equip> GetAllEquip();                    // worn ones first
float GetConvertFactor();                            // between currencies, when things are bought
ESeasonPeriod GetCurrentSeasonPeriod();
inline bool CheckIsSpringActivity() { return GetCurrentSeasonPeriod() == ESeasonPeriod::Spring; }

}  // namespace GameHelper
