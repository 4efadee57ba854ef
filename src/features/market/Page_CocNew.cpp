/*
 * Switches between the panels for buying, for selling and for past trades. showTab() shows one of
 * them and records in CocInfoMgr whether the player buys or sells. Past trades are requested by
 * type and come back as an event, and showLog() displays them only if they fit the selected
 * toggle.
 */
#include "features/market/Page_CocNew.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/building_rows.h"
#include "data/warrior_lists.h"
#include "handlers/Auction.h"
#include "net/other_choice.h"
#include "stores/CocInfoMgr.h"
#include "ui/Page_help.h"
#include "ui/chosen_tab.h"

static const Screen<Page_CocNew> screen;

void Page_CocNew::OnLoadedUIObj() {
  UIDataManager::CurrentWarrioDataSyste = WarriorPackType::Market;
  ShowTitle(*Tran_Back, UIDataManager::GetBuildName(EBuildingType::交易所), {}, [] { Page_help::Open("901006"); });

  // Runs before the handlers are added, so they don't see a toggle that is turned on here.
  // showTab() at the end opens the panel instead.
  openTab(*this, {&Btn_BuyFace, &Btn_SellFace});
  for (const auto* tab : {&Btn_BuyFace, &Btn_SellFace})
    (*tab)->changed.add(scope(), [this, tab](bool on) {
      if (!on) return;
      chosenTab<const ConfigAuction*>(*this) = nullptr;
      showTab(*tab);
    });
  setOnClick([this] { BuyTransctionDesOnClick(); }, Btn_Des);
  setOnClick([this] { requestLog(EAuctionLogType::Buy); }, Img_BuyDes);
  setOnClick([this] { requestLog(EAuctionLogType::Sell); }, Img_SellDes);
  for (const auto* tab : {&Img_BuyDes, &Img_SellDes})
    (*tab)->changed.add(scope(), [this](bool) {  // removes the other tab's trades
      trades_.show(0, [](SolTransctionDes&, int) {});
      Txt_TranstionText.setActive(false);
    });
  for (const auto* event : {DispatcherName::UI_CocNewBuyDes_Event, DispatcherName::UI_CocNewSellDes_Event})
    listen(event, [this](const Payload& trades) { showLog(trades); });
  listen(DispatcherName::UI_CocNewRefreshUpOrDown_Event, [this] {
    // A change in the player's offers can mean a sale, so the log is requested again, but only
    // while it is visible and shows sales.
    if (Tran_TransactionDes->activeSelf() && Img_SellDes->on()) requestLog(EAuctionLogType::Sell);
  });

  showTab(Btn_SellFace->on() ? Btn_SellFace : Btn_BuyFace);
  GameMsgHandler::RequestAuctionSellListOfSelf();
}

// The list belongs to the shared CocInfoMgr and would otherwise outlast this screen.
void Page_CocNew::OnRelease() { CocInfoMgr::Instance().ClearSellList(); }

void Page_CocNew::showTab(const Toggle& tab) {
  // Returns before mSellOrBuy is written, so BuyTransctionDesOnClick() can still read which tab
  // the player came from.
  if (&tab == &Btn_Des) return panels_.show(Tran_TransactionDes);
  CocInfoMgr::Instance().mSellOrBuy = &tab == &Btn_BuyFace;
  if (&tab == &Btn_BuyFace) {
    panels_.show(Tran_BuyFace);
    return Tran_BuyFace->ShowBuyFace();
  }
  panels_.show(Tran_SellFace);
  Tran_SellFace->ShowSellFace();
  GameMsgHandler::RequestAuctionSellListOfSelf();
}

// Shows the player's past purchases if he comes from the tab for buying, otherwise his past sales.
void Page_CocNew::BuyTransctionDesOnClick() {
  showTab(Btn_Des);
  requestLog(CocInfoMgr::Instance().mSellOrBuy ? EAuctionLogType::Buy : EAuctionLogType::Sell);
}

// Selects the toggle before the request, because showLog() reads it to decide which log is
// expected.
void Page_CocNew::requestLog(EAuctionLogType type) {
  (type == EAuctionLogType::Buy ? Img_BuyDes : Img_SellDes)->setOn(true);
  GameMsgHandler::RequestAuctionSellRecord(int(type));
}

void Page_CocNew::showLog(const Payload& data) {
  // The events for purchases and for sales both lead here, so the type comes from the toggle. An
  // answer for the other type is dropped.
  const auto type = Img_BuyDes->on() ? EAuctionLogType::Buy : EAuctionLogType::Sell;
  if (isForOtherChoice(&C2G_Auction_GetLog::AuctionLogType, int(type))) return;
  const auto trades = data.get(std::vector<CLS_AuctionLog>{});
  Txt_TranstionText.setActive(trades.empty());
  trades_.show(
      trades, [this](SolTransctionDes& row, const auto& entry) { row.SetItemInfo(entry, *this); },
      trades_.switchTo(Img_BuyDes->on()));
}
