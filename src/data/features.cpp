/*
 * Decides whether a feature is open by checking first the lord's level from its ConfigSyOpen row,
 * then a condition for certain events. whyClosed() yields the reason, and the checks that also
 * cover events build on it, while CommonCheckIsSystemOpen() stops at the level. The event
 * conditions read the flags in lordMisc(), so they see default values until the server has sent
 * the data. The remaining functions group offers into pages and collect data about items, stations
 * and equipment.
 */
#include "data/features.h"

#include <algorithm>
#include <map>

#include "app/UTLog.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/row_index.h"
#include "data/tables/events.h"
#include "data/tables/functions.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/task_lists.h"
#include "data/unlocks.h"
#include "protocol/core/player_flags.h"

namespace {

using enum ENameSyOpen;

bool on(EFlagBool flag) { return lordMisc()[flag]; }

// An event in this list is open only if its function returns true and the lord has the required level.
const std::map<ENameSyOpen, bool (*)()> eventConditions{
    {七日登陆, [] { return on(EFlagBool::七日登录开启); }},
    {开服活动, [] { return on(EFlagBool::福利开启); }},
    {七日试炼, [] { return !UIDataManager::SevenPractiveOverTime(); }},
    {长安夺宝, [] { return lordMisc()[EFlagInt::长安夺宝活动状态] == 1; }},
    {荆州急报, [] { return on(EFlagBool::荆州急报是否开启); }},
    {首充福利, [] { return lordMisc()[EFlagInt::首充奖励领取标识] != -1; }},
    {冲榜活动, [] { return on(EFlagBool::冲榜活动是否开启); }},
};

// Serves both directions: from page to offers, and from offer to page. The order within a list is
// the order that callers receive.
const std::map<EPreferentialBenefitsType, std::vector<EPreferenceId>> PreferentialBenefitsDic{
    {EPreferentialBenefitsType::GetBoons, {EPreferenceId::体力领取}},
    {EPreferentialBenefitsType::PreferentialBenefits,
     {EPreferenceId::每日礼包, EPreferenceId::必买礼包, EPreferenceId::基金, EPreferenceId::每月礼包, EPreferenceId::会员卡}},
    {EPreferentialBenefitsType::Charge,
     {EPreferenceId::首冲礼包, EPreferenceId::袁绍来袭, EPreferenceId::限时累计充值礼包, EPreferenceId::等级礼包,
      EPreferenceId::累计购买礼包, EPreferenceId::累计充值礼包}},
};

}  // namespace

// --- open features ------------------------------------------------------------------------------------------------------

std::optional<UIDataManager::Closed> UIDataManager::whyClosed(ENameSyOpen feature) {
  // An empty result means open. The level comes first, so an event that is both too high and
  // switched off reports the level. Features without an entry in eventConditions need only the
  // level.
  const auto* row = ConfigUtil::mConfigSyOpenData[feature];
  if (!row) return Closed();
  if (auto why = whyClosed(row->OpenLevel, row->ShowName)) return why;
  const auto condition = eventConditions.find(feature);
  if (condition == eventConditions.end() || condition->second()) return {};
  return Closed{row->OpenLevel, LanguageManager::GetTextByKey("JZJB_DecTip7")};
}

// Ignores eventConditions, so an event that the server has switched off still counts as open here.
bool GameHelper::CommonCheckIsSystemOpen(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData[sys];
  return row && !UIDataManager::whyClosed(row->OpenLevel);
}

// Returns 0 for a feature without a row, although such a feature is locked. The level alone
// therefore doesn't prove that a feature is open.
int GameHelper::GetSystemUnlockLevel(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData[sys];
  return row ? row->OpenLevel : 0;
}

bool GameHelper::CheckIsSystemOpen(ENameSyOpen sys, bool showTips) {
  return UIDataManager::isOpen(UIDataManager::whyClosed(sys), showTips);
}

// Rows of type 1 or 3 are visible even while locked. Other types appear only once the feature is
// open, and a feature without a row stays hidden.
bool GameHelper::CheckIsShowSystem(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData.find(sys);
  if (!row) UTLog::Warn("系统开启检测错误,sys = {}", int(sys));
  return row && (row->Type == 1 || row->Type == 3 || CheckIsSystemOpen(sys));
}

bool GameHelper::CheckIsSpecialActivityOpen() { return on(EFlagBool::特色活动是否开启); }

// The index is static, so it is created on the first call and shared by later ones.
const ConfigActivityIcon* GameHelper::ActivityBtnConfig(const std::string& iconName) {
  static RowIndex buttons(ConfigUtil::mConfigActivityIconData, [](const ConfigActivityIcon& row) { return row.IconName; });
  return buttons.find(iconName);
}

// --- offers -------------------------------------------------------------------------------------------------------------

const std::vector<EPreferenceId>& GameHelper::GetPreferentialBenefitsIdList(EPreferentialBenefitsType bType) {
  // at() throws std::out_of_range for a page that has no entry in the map.
  return PreferentialBenefitsDic.at(bType);
}

// An offer that is in no list counts as part of GetBoons.
EPreferentialBenefitsType GameHelper::GetPreferentialBenefitsType(EPreferenceId id) {
  for (const auto& [page, offers] : PreferentialBenefitsDic)
    if (std::ranges::count(offers, id) > 0) return page;
  return EPreferentialBenefitsType::GetBoons;
}

// --- other data ---------------------------------------------------------------------------------------------------------

bool GameHelper::hasRedDot(const ConfigItem& item) {
  return item.CanUse == 1 && item.NeedRedPoint == 1 && UserDataManagerClient::GetUserLevel() >= item.Level;
}

// Follows the station to its section. If either is unknown, the result is 1, the normal type.
int GameHelper::GetStationType(int stationId) {
  const auto* station = ConfigUtil::mConfigStationData.find(stationId);
  const auto* section = station ? ConfigUtil::mConfigSectionData.find(station->SectionID) : nullptr;
  return section ? section->Type : 1;
}

// Only the last two digits of the section id are shown: section 203 with station 5 gives "3-5".
std::string GameHelper::GetStationIndexString(int stationId) {
  const auto* station = ConfigUtil::mConfigStationData.find(stationId);
  return station ? fmt::format("{}-{}", station->SectionID % 100, station->Station) : "";
}

// Makes a new object for each worn piece, so changing the result doesn't change what the general
// wears. GetBagEquipList() passes on the stored entries instead.
std::vector<Equip> GameHelper::GetWarriorEquipList() {
  std::vector<Equip> worn;
  for (const auto& warrior : UserDataManagerClient::GetWarriorData())
    for (const auto& [place, piece] : warrior->DictEquiped) worn.push_back(std::make_shared<CLS_EquipInfo>(piece));
  return worn;
}

std::vector<Equip> GameHelper::GetBagEquipList() {
  std::vector<Equip> kept;
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos()) kept.push_back(piece);
  return kept;
}

std::vector<Equip> GameHelper::GetAllEquip() {
  auto all = GetWarriorEquipList();
  std::ranges::copy(GetBagEquipList(), std::back_inserter(all));
  return all;
}

float GameHelper::GetConvertFactor() { return UIDataManager::constant<float>(EGlobalId::元宝转换金币比例); }

ESeasonPeriod GameHelper::GetCurrentSeasonPeriod() { return ESeasonPeriod(lordMisc().InfoSeason.SeasonPeriod); }
