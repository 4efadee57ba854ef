/*
 * Sets up two windows whose results arrive later through callbacks. Confirming the stamina window
 * sends the purchase request to the server, and leaving a battle loads the city scene before the
 * calling screen is opened again.
 */
#include "ui/levels.h"

#include "app/prompt.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/next_price.h"
#include "engine/format.h"
#include "features/buildings/CityManager.h"
#include "handlers/Station.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"

void levels::AddPower() {
  const auto price =
      nextPrice(StoryLevelData::Instance().mBuyCount, &ConfigVipPrivilege::SectionBuyNumber, &ConfigBuyCost::SectionCost);
  // Without a next price there is nothing to sell, so a message replaces the window; `*price`
  // below relies on this check.
  if (!price) return prompt("Ins_20190829_036");
  constexpr auto stamina = EAwardType::体力;
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("LangIns_190620_022")
      .LoadItemInfo(UIDataManager::GetItemIdByAwardType(stamina), stamina,
                    UIDataManager::constant(EGlobalId::dungeon_Buy_OneCount))
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([] { GameMsgHandler::Send_C2G_Station_BuySpirit(); });
}

void levels::goToBattle(ETeamType team, std::function<void()> begin, std::function<void()> reopen) {
  MainManager::OpenUI().OpenPreBattle(team, std::move(begin), [reopen = std::move(reopen)] {
    MainManager::City().EnterCityScene(CityManager::CityType::FIELD, reopen);
  });
}
