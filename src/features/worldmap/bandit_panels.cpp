/*
 * Shows the attempts against bandits, sells more of them, and shows the time of a fight. The
 * counts come from MapEventData::mBanditsInfo; confirming a purchase only sends a request and
 * changes no count here.
 */
#include "features/worldmap/bandit_panels.h"

#include "data/ConfigUtil.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/next_price.h"
#include "data/server_clock.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "engine/format.h"
#include "handlers/Bandits.h"
#include "stores/MapEventData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/UIManager.h"

std::string bandits::attempts() {
  const auto* privileges = UIDataManager::GetVipPrivilege();
  // Without a privilege row the limit is 0, so 3 attempts read "3/0".
  return formatText("{0}/{1}", MapEventData::Instance().mBanditsInfo.BanditsCount,
                    privileges ? privileges->MapEnemyAttackNum : 0);
}

void bandits::buyAttempts() {
  // The price depends on how many times the player has already bought; no price means that the
  // limit is reached, and a message replaces the purchase window.
  const auto price = nextPrice(MapEventData::Instance().mBanditsInfo.BanditsBuyTimes, &ConfigVipPrivilege::MapEnemyBuyNum,
                               &ConfigBuyCost::MapEnemyCost);
  if (!price) return MainManager::UI().ShowPopUp(purchaseLimitText("Ins_20190829_007"));
  constexpr auto attempt = EAwardType::匪寇次数;
  const auto count = UIDataManager::constant(EGlobalId::匪寇怪物攻击次数单次购买恢复);
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(UIDataManager::GetItemIdByAwardType(attempt), attempt, count)
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([] { GameMsgHandler::Send_Bandits_Buy(); });
}

void bandits::showFightTime(Countdown& clock, const CLS_BanditsArmyInfo& army) {
  // Before a fight, the row's MaxTime stands still as text, or 0 without a row. During one, the
  // clock runs to TimeOver plus secondsToSettle; once TimeOver has passed, it shows zeros.
  if (!army.IsFight) {
    const auto* row = ConfigUtil::mConfigMapEnemyDataData.find(army.ConfigId);
    clock.say(UIDataManager::GetExpendableTime(row ? row->MaxTime : 0, false, TimeState::HH_MM_SS, false));
  } else if (army.TimeOver > UIDataManager::ServerDateTime()) {
    // The empty callback prevents a second request: without a callback, the screen would request new data when the time is over,
    // but MapEventData already does this.
    clock.start(UIDataManager::secondsUntil(army.TimeOver) + MapEventData::secondsToSettle, {.rFunc = [] {}});
  } else {
    clock.say("00:00:00");
  }
}
