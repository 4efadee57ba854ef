#pragma once
// Finds out which features of the game are open to the player. A feature opens at a certain level of the lord. The server also
// switches events on and off.
#include <cstdint>
#include <string>
#include <vector>

#include "data/UserDataManager.h"
#include "data/screen_state.h"
#include "protocol/activity/Preference.h"

// Features of the game. Each value is the id of a row in ConfigSyOpen.
enum class ENameSyOpen {
  势力 = 5,       // clan
  日常任务 = 8,   // daily tasks
  好友 = 9,       // friends
  军务任务 = 17,  // military affairs
  特惠福利 = 18,  // special offers
  福利 = 19,      // menu with the offers
  七日登陆 = 20,  // login bonus of the first week
  开服活动 = 21,  // events after the server's opening
  签到 = 23,      // daily sign-in
  七日试炼 = 25,  // tasks of the first week
  长安夺宝 = 27,  // event "treasure of Chang'an"
  荆州急报 = 28,  // event "urgent report from Jingzhou"
  首充福利 = 29,  // bonus for the first purchase
  冲榜活动 = 30,  // rank races: contests for a high rank
  一键收取 = 33,  // collecting the resources of all buildings at once
  武将背包 = 34,  // list of generals
  背包 = 35,      // bag
  任务 = 36,      // tasks
  国家 = 37,      // country
  排行 = 38,      // rankings
  成长任务 = 39,  // tasks that are grouped in chapters
  剧情副本 = 40,  // story levels
  挑战副本 = 41,  // challenge levels
  活动副本 = 42,  // event levels
  体力领取 = 46,  // free stamina
  充值豪礼 = 47,  // gifts for purchases
  摸金寻宝 = 49,  // treasure hunt
  伤兵补偿 = 70,  // compensation for wounded soldiers
  邮件 = 71,      // mail
  聊天 = 73,      // chat
};

enum class ESeasonPeriod { Spring = 1, Summer, Autumn, Winter };

struct ConfigActivityIcon;
struct ConfigItem;

namespace GameHelper {

// --- open features; a feature without a row in the design data is locked
bool CommonCheckIsSystemOpen(ENameSyOpen sys);  // checks only the lord's level
int GetSystemUnlockLevel(ENameSyOpen sys);
bool CheckIsSystemOpen(ENameSyOpen sys, bool showTips = false);  // `showTips`: if the feature is locked, a message says why
bool CheckIsShowSystem(ENameSyOpen sys);  // true if the feature's button is visible; a locked feature may be visible, too
bool CheckIsSpecialActivityOpen();

// --- the buttons of events on the city screen
const ConfigActivityIcon* ActivityBtnConfig(const std::string& iconName);

// --- offers
const std::vector<EPreferenceId>& GetPreferentialBenefitsIdList(EPreferentialBenefitsType bType);
EPreferentialBenefitsType GetPreferentialBenefitsType(EPreferenceId id);

// --- other data
bool hasRedDot(const ConfigItem& item);  // true if the item needs a red dot because the player can use it
int GetStationType(int stationId);       // type of the chapter that contains the station (ConfigStation): 1 normal, 2 hard
std::string GetStationIndexString(int stationId);  // numbers of the chapter and of the station, such as "3-5"
std::vector<Equip> GetWarriorEquipList();          // equipment that generals wear
std::vector<Equip> GetBagEquipList();              // equipment that no general wears
std::vector<Equip> GetAllEquip();                  // all equipment; first the equipment that generals wear
float GetConvertFactor();                          // amount of gold that one ingot is worth
ESeasonPeriod GetCurrentSeasonPeriod();
inline bool CheckIsSpringActivity() { return GetCurrentSeasonPeriod() == ESeasonPeriod::Spring; }

}  // namespace GameHelper
