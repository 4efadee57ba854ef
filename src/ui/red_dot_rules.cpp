// The rules that decide which buttons of the city screen have a red dot.
#include <algorithm>
#include <map>

#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/red_dots.h"
#include "data/row_index.h"
#include "data/tables/events.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "protocol/core/player_flags.h"
#include "ui/GameHelper.h"

namespace {

using enum ENameSyOpen;
using GameHelper::RedDot;

bool on(EFlagBool flag) { return lordMisc()[flag]; }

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

// Red dot for military affairs (tasks on which the player sends generals). After a login, it first means that such tasks are in
// progress. When the city screen is refreshed again, or if none are in progress, it means that the player can claim awards, and
// shows how many.
RedDot affairs() {
  const int done = lordMisc()[EFlagInt::军务数目已完成可领];
  if (UIDataManager::choices().marksAffairsInProgress && lordMisc()[EFlagInt::军务数目进行中] > 0) return {true};
  return {done > 0, done};
}

// Returns true if the lord has paid enough for a gift that he hasn't claimed yet.
bool hasPaidForGift() {
  return lordMisc()[EFlagInt::首充奖励领取标识] == 1 || lordMisc()[EFlagInt::累计充值领取标识] == 1 ||
         on(EFlagBool::限时累计充值领取标识);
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
    {充值豪礼, [] { return RedDot{hasPaidForGift() || on(EFlagBool::等级礼包领取标识)}; }},
    // Ignores the gift bags for certain levels, because they cost ingots.
    {福利, [] { return RedDot{hasNews(体力领取) || hasNews(特惠福利) || hasPaidForGift() || on(EFlagBool::限时礼包领取标识)}; }},
    {摸金寻宝, [] { return RedDot{lordMisc().InfoThunt.IsShow}; }},
    {伤兵补偿, [] { return RedDot{on(EFlagBool::伤兵补偿标识)}; }},
    {邮件, [] { return RedDot{lordMisc()[EFlagInt::未读邮件数目] > 0, lordMisc()[EFlagInt::未读邮件数目]}; }},
    {聊天, [] { return RedDot{on(EFlagBool::私聊提示) || UIDataManager::redDots().get(EnumRedDotBtn::聊天).num != 0}; }},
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

RedDot GameHelper::CheckIsShowRedDot(ENameSyOpen sysType) {
  const auto rule = redDotRules.find(sysType);
  return rule != redDotRules.end() ? rule->second() : RedDot{hasRedDotBelow(sysType)};
}
