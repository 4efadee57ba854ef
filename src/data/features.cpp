#include "data/features.h"

#include <algorithm>
#include <map>

#include "app/UTLog.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/red_dots.h"
#include "data/row_index.h"
#include "data/tables/events.h"
#include "data/tables/functions.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/task_lists.h"
#include "data/unlocks.h"
#include "engine/split.h"
#include "protocol/core/player_flags.h"

namespace {

using enum ENameSyOpen;
using GameHelper::RedDot;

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

bool hasItemWithRedDot() {
  return std::ranges::any_of(UserDataManagerClient::GetBagInfo(), [](const CLS_ItemInfo& item) {
    const auto* row = ConfigUtil::mConfigItemData[item.Id];
    return row && GameHelper::hasRedDot(*row);
  });
}

RedDot dotOfButton(EnumRedDotBtn button) {
  const auto dot = UIDataManager::redDots().get(button);
  return {dot.num > 0, dot.num};
}

// Red dot for military affairs (tasks on which the player sends generals). Right after a login, it means that such tasks are in
// progress. Later, it means that the player can claim awards, and shows how many.
RedDot affairs() {
  const int done = lordMisc()[EFlagInt::军务数目已完成可领];
  if (UIDataManager::choices().FirstShowMilitaryAffairsRedDot) return {lordMisc()[EFlagInt::军务数目进行中] > 0};
  return {done > 0, done};
}

bool hasNews(ENameSyOpen feature) {
  return GameHelper::CheckIsSystemOpen(feature) && GameHelper::CheckIsShowRedDot(feature).show;
}

const std::map<ENameSyOpen, RedDot (*)()> redDotRules{
    {任务, [] { return RedDot{hasNews(成长任务) || hasNews(日常任务) || hasNews(军务任务)}; }},
    {成长任务, [] { return dotOfButton(EnumRedDotBtn::任务); }},
    {日常任务, [] { return dotOfButton(EnumRedDotBtn::日常任务); }},
    {军务任务, affairs},
    {好友, [] { return RedDot{on(EFlagBool::好友提示) || on(EFlagBool::好友体力提示)}; }},
    {特惠福利, [] { return RedDot{on(EFlagBool::每日礼包领取标识) || on(EFlagBool::成长基金领取标识)}; }},
    {七日登陆, [] { return RedDot{on(EFlagBool::七日登录可领)}; }},
    {开服活动, [] { return RedDot{lordMisc()[EFlagInt::福利完成数目] > 0}; }},
    {签到, [] { return RedDot{on(EFlagBool::可以签到)}; }},
    {七日试炼, [] { return RedDot{on(EFlagBool::七日试炼可领)}; }},
    {首充福利, [] { return RedDot{lordMisc()[EFlagInt::首充奖励领取标识] == 1}; }},
    {冲榜活动, [] { return RedDot{on(EFlagBool::冲榜活动奖励可领取)}; }},
    {武将背包,
     [] {
       return RedDot{
           std::ranges::any_of(UserDataManagerClient::GetWarriorData(), [](const auto& each) { return each->NewMark; })};
     }},
    {背包, [] { return RedDot{hasItemWithRedDot()}; }},
    {体力领取, [] { return RedDot{on(EFlagBool::体力领取标识)}; }},
    {充值豪礼,
     [] {
       return RedDot{lordMisc()[EFlagInt::首充奖励领取标识] == 1 || lordMisc()[EFlagInt::累计充值领取标识] == 1 ||
                     on(EFlagBool::限时累计充值领取标识) || on(EFlagBool::等级礼包领取标识)};
     }},
    {摸金寻宝, [] { return RedDot{lordMisc().InfoThunt.IsShow}; }},
    {伤兵补偿, [] { return RedDot{on(EFlagBool::伤兵补偿标识)}; }},
    {邮件, [] { return RedDot{lordMisc()[EFlagInt::未读邮件数目] > 0, lordMisc()[EFlagInt::未读邮件数目]}; }},
    {聊天, [] { return RedDot{on(EFlagBool::私聊提示) || UIDataManager::redDots().get(EnumRedDotBtn::聊天).num != 0}; }},
};

const std::map<EPreferentialBenefitsType, std::vector<EPreferenceId>> PreferentialBenefitsDic{
    {EPreferentialBenefitsType::GetBoons, {EPreferenceId::体力领取}},
    {EPreferentialBenefitsType::PreferentialBenefits,
     {EPreferenceId::每日礼包, EPreferenceId::必买礼包, EPreferenceId::基金, EPreferenceId::每月礼包, EPreferenceId::会员卡}},
    {EPreferentialBenefitsType::Charge,
     {EPreferenceId::首冲礼包, EPreferenceId::袁绍来袭, EPreferenceId::限时累计充值礼包, EPreferenceId::等级礼包,
      EPreferenceId::累计购买礼包, EPreferenceId::累计充值礼包}},
};

const ConfigActivityIcon* buttonOf(ENameSyOpen system) {
  static RowIndex buttons(ConfigUtil::mConfigActivityIconData, [](const ConfigActivityIcon& row) { return row.SystemId; });
  return buttons.find(int(system));
}

// Returns true if the feature's button opens a submenu in which a button has a red dot. Ignores buttons that open another
// submenu.
bool hasRedDotBelow(ENameSyOpen system) {
  const auto* button = buttonOf(system);
  if (!button || button->Branch == "0") return false;
  return std::ranges::any_of(splitInts(button->Branch, '|'), [](int id) {
    const auto* below = ConfigUtil::mConfigActivityIconData[id];
    const auto feature = ENameSyOpen(below ? below->SystemId : 0);
    return below && below->Branch == "0" && hasNews(feature);
  });
}

}  // namespace

// --- open features ------------------------------------------------------------------------------------------------------

std::optional<UIDataManager::Closed> UIDataManager::whyClosed(ENameSyOpen feature) {
  const auto* row = ConfigUtil::mConfigSyOpenData[feature];
  if (!row) return Closed();
  if (auto why = whyClosed(row->OpenLevel, row->ShowName)) return why;
  const auto condition = eventConditions.find(feature);
  if (condition == eventConditions.end() || condition->second()) return {};
  return Closed{row->OpenLevel, LanguageManager::GetTextByKey("JZJB_DecTip7")};
}

bool GameHelper::CommonCheckIsSystemOpen(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData[sys];
  return row && !UIDataManager::whyClosed(row->OpenLevel);
}

int GameHelper::GetSystemUnlockLevel(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData[sys];
  return row ? row->OpenLevel : 0;
}

bool GameHelper::CheckIsSystemOpen(ENameSyOpen sys, bool showTips) {
  return UIDataManager::isOpen(UIDataManager::whyClosed(sys), showTips);
}

bool GameHelper::CheckIsShowSystem(ENameSyOpen sys) {
  const auto* row = ConfigUtil::mConfigSyOpenData.find(sys);
  if (!row) UTLog::Warn("系统开启检测错误,sys = {}", int(sys));
  return row && (row->Type == 1 || row->Type == 3 || CheckIsSystemOpen(sys));
}

bool GameHelper::CheckIsSpecialActivityOpen() { return on(EFlagBool::特色活动是否开启); }

// --- red dots -----------------------------------------------------------------------------------------------------------

bool GameHelper::hasRedDot(const ConfigItem& item) {
  return item.CanUse == 1 && item.NeedRedPoint == 1 && UserDataManagerClient::GetUserLevel() >= item.Level;
}

RedDot GameHelper::CheckIsShowRedDot(ENameSyOpen sysType) {
  const auto rule = redDotRules.find(sysType);
  return rule != redDotRules.end() ? rule->second() : RedDot{hasRedDotBelow(sysType)};
}

const ConfigActivityIcon* GameHelper::ActivityBtnConfig(const std::string& iconName) {
  static RowIndex buttons(ConfigUtil::mConfigActivityIconData, [](const ConfigActivityIcon& row) { return row.IconName; });
  return buttons.find(iconName);
}

// --- offers -------------------------------------------------------------------------------------------------------------

const std::vector<EPreferenceId>& GameHelper::GetPreferentialBenefitsIdList(EPreferentialBenefitsType bType) {
  return PreferentialBenefitsDic.at(bType);
}

EPreferentialBenefitsType GameHelper::GetPreferentialBenefitsType(EPreferenceId id) {
  for (const auto& [page, offers] : PreferentialBenefitsDic)
    if (std::ranges::count(offers, id) > 0) return page;
  return EPreferentialBenefitsType::GetBoons;
}

// --- other data ---------------------------------------------------------------------------------------------------------

int GameHelper::GetStationType(int stationId) {
  const auto* station = ConfigUtil::mConfigStationData.find(stationId);
  const auto* section = station ? ConfigUtil::mConfigSectionData.find(station->SectionID) : nullptr;
  return section ? section->Type : 1;
}

std::string GameHelper::GetStationIndexString(int stationId) {
  const auto* station = ConfigUtil::mConfigStationData.find(stationId);
  return station ? fmt::format("{}-{}", station->SectionID % 100, station->Station) : "";
}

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
