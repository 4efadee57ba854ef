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
  势力 = 5,       // clan
  日常任务 = 8,   // daily tasks
  好友 = 9,       // friends
  军务任务 = 17,  // affairs
  特惠福利 = 18,  // offers
  七日登陆 = 20,  // first week's logins
  开服活动 = 21,  // first days' events
  签到 = 23,      // signing in
  七日试炼 = 25,  // first week's tasks
  长安夺宝 = 27,  // treasure of Chang'an
  荆州急报 = 28,  // Jingzhou
  首充福利 = 29,  // first charge
  冲榜活动 = 30,  // races
  一键收取 = 33,  // collect all
  武将背包 = 34,  // generals
  背包 = 35,      // bag
  任务 = 36,      // tasks
  国家 = 37,      // country
  排行 = 38,      // rankings
  成长任务 = 39,  // chapters of tasks
  剧情副本 = 40,  // story
  挑战副本 = 41,  // challenges
  活动副本 = 42,  // the matchless
  体力领取 = 46,  // stamina meals
  充值豪礼 = 47,  // gifts for charges
  摸金寻宝 = 49,  // treasure hunt
  伤兵补偿 = 70,  // comfort for the wounded
  邮件 = 71,      // mail
  聊天 = 73,      // chat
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
