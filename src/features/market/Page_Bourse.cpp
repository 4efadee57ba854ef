/*
 * Runs the exchange: openTab() stores the trade type in BourseManager, resets the input and
 * requests orders, and ReceiveList() merges each answer into orders_. The server delivers pages of
 * ordersPerPage orders, while the screen shows ordersShown at a time; openPage() converts between
 * the two. A tap on another player's order sets chosen_, showDeal() computes the figures, and
 * confirm() creates an order or accepts the chosen one. Past trades have their own panel and their
 * own request.
 */
#include "features/market/Page_Bourse.h"

#include <algorithm>
#include <array>

#include "app/CommonTool.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/building_rows.h"
#include "data/features.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "engine/ui/plain.h"
#include "handlers/Exchange.h"
#include "net/AwaitedRequests.h"
#include "net/other_choice.h"
#include "rules/prices.h"
#include "ui/Page_help.h"
#include "ui/chosen_tab.h"
#include "ui/item_looks.h"

static const Screen<Page_Bourse> screen;

using enum BourseManager::TradeType;

struct Page_Bourse::Tab {
  EDesignMode mode;
  // `kind` is handed to each row of the list, and `confirm` is the text key for the confirm
  // button.
  const char *kind, *confirm;
  bool own;              // true: the player creates an order and sets its price. False: he accepts an order
  const char* controls;  // prefix of the button names on this tab: with "Btn_Buy", Btn_Confirm becomes Btn_Buy_Confirm
};

namespace {

constexpr int ordersShown = 5;

// The text receives the fee as gold and also as the ingots that rules::inGold() calculates for it.
std::string feeText(std::int64_t gold) {
  return Util::StringFormat("Exchange_charge_value", gold,
                            rules::inGold(gold, 0, std::int64_t(GameHelper::GetConvertFactor())).ingots);
}

}  // namespace

const Page_Bourse::Tab& Page_Bourse::tab() const {
  static constexpr std::array<Tab, 4> tabs{{
      {EDesignMode::TransactionBuy, "买", "Exchange_buy", false, "Btn_Buy"},
      {EDesignMode::TransactionSell, "卖", "Exchange_sell", false, "Btn_Sold"},
      {EDesignMode::ShelvesBuy, "买", "Exchange_order", true, "Btn_Pendding_Buy"},
      {EDesignMode::ShelvesSell, "卖", "Exchange_order", true, "Btn_Pendding_Sold"},
  }};
  // The numeric value of ExTradeType is the index, so the rows of the table must keep the order of
  // that enum.
  return tabs[std::size_t(BourseManager::Instance().ExTradeType)];
}

void Page_Bourse::Figure::show(std::string_view key, std::string value) const {
  CommonTool::SetString(*name, key);
  number->setText(std::move(value));
}

void Page_Bourse::OnLoadedUIObj() {
  ShowTitle(Tran_TopBg.node(), UIDataManager::GetBuildName(EBuildingType::商会), {}, [] { Page_help::Open("901005"); });

  groupSize_ = UIDataManager::constant<std::int64_t>(EGlobalId::资源上架最低限制);
  // Amounts are entered in whole groups, so the limit is rounded down: a limit of 2500 with groups
  // of 1000 allows 2 groups. A group size of 0 allows none and avoids a division by zero.
  maxGroups_ = groupSize_ > 0 ? UIDataManager::constant<std::int64_t>(EGlobalId::资源上架数量限制) / groupSize_ : 0;
  price_.minForButtons = UIDataManager::constant<std::int64_t>(EGlobalId::资源上架单价下限);
  // The range starts at 0, although the buttons have a minimum of their own, because set(0) stands
  // for a price that hasn't been entered. confirm() refuses it.
  price_.setRange(0, UIDataManager::constant<std::int64_t>(EGlobalId::资源上架单价上限));
  Txt_numTips.say("LangIns_0225_80", groupSize_);
  groups_.onChange = price_.onChange = [this] { showDeal(); };
  groups_.bind();
  price_.bind();

  const auto left = chosenTab<BourseManager::TradeType>(*this);
  for (const auto& [toggle, type] : std::initializer_list<std::pair<const Toggle*, BourseManager::TradeType>>{
           {&Tog_Buy, Buy}, {&Tog_Sold, Sold}, {&Tog_Pending_Buy, PenddingBuy}, {&Tog_Pending_Sold, PenddingSold}}) {
    // This only selects the toggle. The handler below reacts to clicks, so openTab(left) at the
    // end opens the tab.
    if (type == left) (*toggle)->setOn(true);
    setOnClick([this, type] { openTab(type); }, *toggle);
  }
  setOnClick([this] { showTradeLog(); }, Txt_Trade_Record);
  for (const auto* toggle : {&Tog_Buy_Journal, &Tog_Sold_Journal}) {
    setOnClick([this] { showTradeLog(); }, *toggle);
    (*toggle)->changed.add(scope(), [this](bool) {  // removes the other tab's trades
      journal_.show(0, [](SolTradeJournalItem&, int) {});
      Txt_NoTrade.setActive(false);
    });
  }
  setOnClick([this] { turnPage(-1); }, Btn_Previous);
  setOnClick([this] { turnPage(1); }, Btn_Next);
  setOnClick([this] { confirm(); }, Btn_Confirm);

  listen([this](const G2C_Exchange_List& answer) { ReceiveList(answer); });
  listen<G2C_GetTransactionLogList>([this] { ReceiveTradeLogList(); });
  onCarriedOut<G2C_Exchange_Shelves, G2C_Exchange_Transaction>([this] {
    // With 0 groups, showDeal() also disables Btn_Confirm on the tabs where orders are accepted,
    // so the player must enter a new amount for another trade.
    groups_.set(0);
    price_.set(0);
    showDeal();
  });
  // Without this starting value, the first LordChanged would be compared with zeros and could look
  // like a change of money.
  money_ = {lord().Gold, lord().Gem};
  listen<LordChanged>([this] {
    showDeal();
    // Updates the list if the player's money changes while no request is pending. Another player may have accepted one of his
    // orders, or an order may have expired.
    const std::pair money(lord().Gold, lord().Gem);
    // std::exchange stands first so that money_ is updated even if the other conditions fail.
    // Otherwise an old change would cause a request at some later, unrelated event.
    if (std::exchange(money_, money) != money && tab().own && !AwaitedRequests::Instance().isPlayerWaiting())
      GameMsgHandler::SendRequestList(BourseManager::Instance().ExchangeMode);
  });
  openTab(left);
}

void Page_Bourse::openTab(BourseManager::TradeType type) {
  auto& manager = BourseManager::Instance();
  // The type must be stored first, because tab() reads it in all the lines below.
  manager.ExTradeType = chosenTab<BourseManager::TradeType>(*this) = type;
  manager.ExchangeMode = tab().mode;
  manager.SeverPage = page_ = 1;
  orders_.clear();
  Tran_Trade_Panel.setActive(true);
  Tran_Trade_Journal.setActive(false);
  Tran_Price.setActive(tab().own);
  // The new name is built from name() and not from node().name, which an earlier tab has already
  // changed. For PenddingSold, Btn_Num_Plus becomes Btn_Pendding_Sold_Num_Plus.
  for (const auto* button : {&Btn_Num_Minus, &Btn_Num_Plus, &Btn_Price_Minus, &Btn_Price_Plus, &Btn_Confirm})
    button->node().name = tab().controls + std::string(button->name().substr(std::string_view("Btn").size()));
  Txt_Time.say(tab().own ? "LangIns_0225_90" : "玩家姓名");
  Txt_Confirm.say(tab().confirm);
  Txt_plsSelect.say(type == Buy ? "LangIns_0225_84" : "LangIns_0225_82");
  Txt_Deal_Text.setActive(tab().own);
  price_.set(0);
  // Also sets the amount to 0 and calls showDeal(), so the price has to be reset before.
  choose({});
  // Removes the orders of the previous tab, because a tap on them would now have another effect.
  rows_.show(0, [](SolTradeItem&, int) {});
  Txt_NoOrder.setActive(false);
  GameMsgHandler::SendRequestList(manager.ExchangeMode);
}

// --- orders -------------------------------------------------------------------------------------------------------------

void Page_Bourse::ReceiveList(const G2C_Exchange_List& answer) {
  const auto owner = tab().own ? EDesignFlag::Self : EDesignFlag::Other;
  // The player may have changed tabs since the request. An answer for another mode or another
  // owner is dropped, so it can't mix with the orders of the open tab.
  if (isForOtherChoice(&C2G_Exchange_List::DesignMode, int(tab().mode))) return;
  if (isForOtherChoice(&C2G_Exchange_List::DesignFlag, int(owner))) return;
  // A received page replaces its own orders and all later ones, whose positions may have shifted.
  // If a server page had 20 orders, an answer for page 2 would keep the first 20 and append its
  // own. A PageIndex below 1 counts as the first page.
  const auto before = std::size_t(std::max(answer.PageIndex - 1, 0)) * ordersPerPage;
  if (orders_.size() > before) orders_.resize(before);
  for (auto order : answer.ListDesign) {
    // A server may fill only one of these fields.
    if (order.TsRemainder.Ticks != 0) order.DtExpire = UIDataManager::ServerDateTime() + order.TsRemainder;
    orders_.push_back(std::move(order));
  }
  // Rounds up: 11 orders need 3 pages, and 0 orders give 0 pages.
  totalPage = (answer.DesignCount + ordersShown - 1) / ordersShown;
  // The list may have become shorter than the current page. The upper bound is at least 1, because
  // std::clamp needs ordered bounds and page_ must stay at 1 or more.
  openPage(std::clamp(page_, 1, std::max(totalPage, 1)));
  if (chosen_) {  // updates the selected order: another player may have accepted a part of it
    const auto same = std::ranges::find(orders_, chosen_->Id, &CLS_DesignInfo::Id);
    // choose({}) also discards the entered amount, whereas an order that still exists is replaced
    // without touching it.
    if (same == orders_.end()) choose({});
    else chosen_ = *same, showDeal();
  }
  showItemByPage();
}

void Page_Bourse::openPage(int page) {
  page_ = page;
  // With 20 orders in a server page, pages 1 to 4 of the screen would lie in server page 1, and
  // page 5 gives (5 - 1) * 5 / 20 + 1 = 2.
  BourseManager::Instance().SeverPage = (page - 1) * ordersShown / ordersPerPage + 1;
}

void Page_Bourse::turnPage(int by) {
  if (page_ + by < 1 || page_ + by > totalPage) return;
  openPage(page_ + by);
  // Orders that have already been received are shown without a request. Otherwise openPage() has
  // set SeverPage to the page that is needed.
  if (std::size_t(page_ - 1) * ordersShown < orders_.size()) showItemByPage();
  else GameMsgHandler::SendRequestList(BourseManager::Instance().ExchangeMode);
}

void Page_Bourse::showItemByPage() {
  // Limiting `first` to the size keeps the unsigned subtraction below from wrapping. Page 3 with
  // only 7 orders gives first = 7 and count = 0.
  const auto first = std::min(std::size_t(page_ - 1) * ordersShown, orders_.size());
  const auto count = std::min(orders_.size() - first, std::size_t(ordersShown));
  rows_.show(int(count), [&](SolTradeItem& row, int index) {
    const auto& order = orders_[first + std::size_t(index)];
    row.SetInfo(order, groupSize_, tab().kind, tab().own);
    row.SetSelect(chosen_ && chosen_->Id == order.Id);
    // Keeps a copy of the order, because orders_ can change before the tap.
    row.onTap = [this, order] {
      if (tab().own) return;
      choose(order);
      showItemByPage();
    };
    row.onDelete = [order] { GameMsgHandler::SendDeleteTrade(int(BourseManager::Instance().ExchangeMode), order.Id); };
  });
  Txt_NoOrder.setActive(totalPage == 0);
  // page_ stays at 1 when there are no orders, so the smaller value is used and the text is "0/0".
  Txt_Jump.show(fmt::format("{}/{}", std::min(page_, totalPage), totalPage));
}

// --- trade --------------------------------------------------------------------------------------------------------------

void Page_Bourse::choose(std::optional<CLS_DesignInfo> order) {
  chosen_ = std::move(order);
  // The player's own tabs need no selection, because he creates the order there himself.
  const bool ready = tab().own || chosen_;
  Tran_select.setActive(!ready);
  Tran_Deal.setActive(ready);
  Txt_Order.setActive(!tab().own);
  groups_.setRange(0, maxGroups_);
  groups_.set(0);
  showDeal();
}

void Page_Bourse::showDeal() {
  const auto* privilege = UIDataManager::GetVipPrivilege();
  // The fees come from this row, so without it the figures keep their previous state.
  if (!privilege) return;
  Txt_Gold.show(lord().Gem);
  if (chosen_) Txt_Order.say("Exchange_chosen", ui::plain(chosen_->Name), chosen_->Price);
  UIDataManager::setButtonEnable(*Btn_Confirm, tab().own || groups_.value() > 0);
  const auto gold = groups_.value() * groupSize_;
  // Prices apply to a group, not to a single gold: 3 groups of 1000 at a price of 20 are 3000 gold
  // for 60 ingots. Without a chosen order the price counts as 0.
  const auto ingots = groups_.value() * (tab().own ? price_.value() : chosen_ ? chosen_->Price : 0);
  // The three figures have a different meaning on each tab, so each case must set all of them, or
  // one would keep the text of the previous tab.
  switch (BourseManager::Instance().ExTradeType) {
    case Buy:
      first_.show("LangIns_0225_85", gold);
      second_.show("LangIns_0225_86", ingots);
      return third_.show("LangIns_0225_87", UIDataManager::GetformatNum_Wan(lord().Gem));
    case Sold:
      first_.show("Exchange_ownGold", lord().Gold);
      second_.show("Exchange_soldGold", gold);
      return third_.show("Exchange_gain", ingots);
    case PenddingBuy:
      first_.show("LangIns_0225_85", gold);
      second_.show("Exchange_charge", feeText(privilege->ExchangeBuyCost));
      return third_.show("LangIns_0225_86", ingots);
    case PenddingSold:
      first_.show("Exchange_ownGold", lord().Gold);
      second_.show("Exchange_soldGold", gold);
      return third_.show("Exchange_charge", feeText(privilege->ExchangeSellCost));
  }
}

void Page_Bourse::confirm() {
  const auto mode = BourseManager::Instance().ExchangeMode;
  const auto gold = groups_.value() * groupSize_;
  if (tab().own) {
    if (price_.value() == 0) return prompt("每组金币价格不能为0！");
    GameMsgHandler::SendExchangeShelves(mode, double(price_.value()), gold);
  } else {
    // This branch needs a chosen order. choose({}) sets the amount to 0, and showDeal() enables
    // the button here only for more than 0 groups.
    GameMsgHandler::SendExchangTransaction(int(mode), chosen_->Id, gold);
  }
}

// --- past trades --------------------------------------------------------------------------------------------------------

int Page_Bourse::tradeLogType() const {
  constexpr int purchases = 1, sales = 2;
  return Tog_Sold_Journal->on() ? sales : purchases;
}

void Page_Bourse::showTradeLog() { GameMsgHandler::SendRequestTransactionLogList(tradeLogType()); }

void Page_Bourse::ReceiveTradeLogList() {
  if (isForOtherChoice(&C2G_GetTransactionLogList::Type, tradeLogType())) return;
  // The panels change only now, so the orders stay visible until the trades have arrived.
  Tran_Trade_Panel.setOpen(false);
  Tran_Trade_Journal.setOpen(true);
  const auto& trades = BourseManager::Instance().TradgeLogList;
  Txt_NoTrade.setActive(trades.empty());
  journal_.show(trades, &SolTradeJournalItem::SetInfo, journal_.switchTo(Tog_Sold_Journal->on()));
}
