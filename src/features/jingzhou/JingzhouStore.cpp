/*
 * Lists the goods of the event's shop and sells them for the currency ActivityFund.
 * LoadStoreInfo() chooses and sorts the goods; each row then shows one and passes a tap on its
 * button to OnStoreItemBuyBtnClick(). After the player confirms, a request goes to the server, and
 * its answer refills the rows and opens the award window.
 */
#include "features/jingzhou/JingzhouStore.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/events.h"
#include "engine/format.h"
#include "handlers/FirstActivity.h"
#include "stores/JingZhouMgr.h"
#include "ui/OpenUIManager.h"

namespace {

// Returns how often the player can still buy the item on sale, or nullopt if there is no limit.
std::optional<int> leftOf(const ConfigActivityShop& goods) {
  if (goods.BuyLimit == -1) return {};
  // With a limit of 5 and 3 bought, 2 are left.
  return goods.BuyLimit - JingZhouMgr::Instance().bought(goods.Id);
}

// Builds the award text that the item helpers read: type 1, id 20 and count 3 give "1_20_3".
std::string awardOf(const ConfigActivityShop& goods) {
  return formatText("{0}_{1}_{2}", goods.Type, goods.ConfigId, goods.Count);
}

}  // namespace

void JingzhouStore::OnLoadedUIObj() {
  listen([this](const G2C_FirstActivity_Buy& bought) {
    // Refilling calls LoadInfo() again, which computes the number left anew.
    storeScroll.refill();
    MainManager::OpenUI().OpenGeneralAward(bought.ListAward);
  });
  listen<BelongingsChanged>([this] { LoadCurrencyInfo(); });
}

void JingzhouStore::LoadStoreInfo(const ConfigJingzhouDispatch& tab) {
  Txt_StoreDes1.say(tab.Desc1);
  auto goods = ConfigUtil::mConfigActivityShopData.rows([](const auto& row) { return !isRemoved(awardOf(row)); });
  // The sort is stable, so goods with the same Location keep the order of the table.
  std::ranges::stable_sort(goods, {}, &ConfigActivityShop::Location);
  // The callback keeps its own copy of the list, because rows are also filled after this method
  // has returned.
  storeScroll.show(int(goods.size()), [goods](auto& row, int index) { row.LoadInfo(*goods[std::size_t(index)]); });
  LoadCurrencyInfo();
}

void JingzhouStore::LoadCurrencyInfo() { Txt_OwnCurrency.show(lord().ActivityFund); }

void JingzhouStore::OnStoreItemBuyBtnClick(const ConfigActivityShop& goods) {
  auto& screens = MainManager::UI();
  if (lord().ActivityFund < goods.Price) return screens.ShowPopUp("JZJB_DecTip2");
  // Goods without a limit have no value here and count as 1, so they pass.
  if (leftOf(goods).value_or(1) < 1) return screens.ShowPopUp("JZJB_DecTip3");
  // The price and name appear in the question, but only the id and the quantity 1 are sent.
  screens.ShowPopUp(Util::StringFormat("JZJB_DecTip4", goods.Price, ItemConfigHelper::GetName(awardOf(goods))),
                    ePopUpType::TypeCancelOK, [id = goods.Id] { GameMsgHandler::RequestJingZhouStoreBuy(id, 1); });
}

void JingzhouStore::SolJingZhouStoreItem::OnLoadedUIObj() {
  // The handler is set once but reads Config at the time of the tap, so a row that was refilled
  // with other goods sells those. LoadInfo() must have run before.
  setOnClick([this] { OnStoreItemBuyBtnClick(*Config); }, Btn_Buy);
}

void JingzhouStore::SolJingZhouStoreItem::LoadInfo(const ConfigActivityShop& config) {
  // Keeps a pointer, so `config` must outlive the row's use of it; the list passes entries of the
  // configuration table, not temporary copies.
  Config = &config;
  const auto award = awardOf(config);
  const auto left = leftOf(config);
  Tran_Item.show(award);
  Txt_Name.show(ItemConfigHelper::GetName(award));
  Txt_Price.show(config.Price);
  Txt_LeftNum.show(left ? std::to_string(*left) : LanguageManager::GetTextByKey("LangIns_233"));
}
