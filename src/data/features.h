#pragma once
// The features of the game: which are open to the player, which have something new, and where offers belong. A feature opens
// with the lord's level; some are events, which the server switches on.
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"
#include "data/screen_state.h"
#include "protocol/activity/Preference.h"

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

enum class ESeasonPeriod { Spring = 1, Summer, Autumn, Winter };

struct ConfigActivityIcon;
struct ConfigItem;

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
bool wantsUse(const ConfigItem& item);  // marks the bag

// --- the buttons of events on the city screen
const ConfigActivityIcon* ActivityBtnConfig(const std::string& iconName);

// --- offers
const std::vector<EPreferenceId>& GetPreferentialBenefitsIdList(EPreferentialBenefitsType bType);
EPreferentialBenefitsType GetPreferentialBenefitsType(EPreferenceId id);

// --- looked up
int GetStationType(int stationId);                 // of its chapter
std::string GetStationIndexString(int stationId);  // "3-5"
std::vector<Equip> GetWarriorEquipList();          // worn
std::vector<Equip> GetBagEquipList();              // not worn
std::vector<Equip> GetAllEquip();                  // worn ones first
float GetConvertFactor();                          // between currencies, when things are bought
ESeasonPeriod GetCurrentSeasonPeriod();
inline bool CheckIsSpringActivity() { return GetCurrentSeasonPeriod() == ESeasonPeriod::Spring; }

}  // namespace GameHelper
