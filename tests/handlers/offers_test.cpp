// Tests the handlers for messages about offers, and about purchases in the app store.
#include "data/UserDataManagerServer.h"
#include "data/pending_purchases.h"
#include "handlers/Purchase.h"
#include "handlers_fixture.h"
#include "net/ReconnetManager.h"
#include "protocol/EProtocolResult.h"
#include "protocol/activity/Charge.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/activity/Preference.h"
#include "stores/BoonsManager.h"
#include "tables_fixture.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

// Follows paid purchases from the store until the game server has confirmed them, and checks how
// offers are refreshed. SendPurchaseComplete() saves an order and reports it, but only one report
// can wait for an answer at a time. An order leaves the list when an answer names it, or when the
// player confirms that it can't be delivered. StoreOrders::paid() lists the orders of the current
// player only, so the tests switch between the ids 7 and 8. Nothing is reported until the session
// has entered the game, which the constructor takes care of.
class Purchases : public WithHandlers {
protected:
  Purchases() {
    UserDataManagerServer::SetUserUUID(7);
    MainManager::Reconnet().OnEnterGame();
    GameMsgHandler::ReportPaidPurchases();  // forgets a report that the previous test left unanswered
  }

  // Joins the ids in the order in which they're stored, so "BC" means that B is before C.
  static std::string unconfirmedPurchases() {
    std::string ids;
    for (const auto& order : StoreOrders::paid()) ids += order.purchase.PurchaseID;
    return ids;
  }
  static std::string told() {
    // The frames give a prompt time to open or to close before it's looked up.
    frames(10);
    const auto* prompt = MainManager::UI().GetTargetUI<Page_popUp>();
    return prompt ? prompt->request().Text : "";
  }
  static void buy(const std::string& id, const std::string& receipt = "paid") {
    GameMsgHandler::SendPurchaseComplete({.UniqueID = "1", .PurchaseID = id, .Receipt = receipt});
  }
};

TEST_F(Purchases, AreReportedOneAfterAnotherUntilAnswered) {
  buy("A");
  buy("B", std::string(70'000, 'x'));  // too long to be sent: a text can have at most 65535 bytes
  buy("C");
  EXPECT_EQ(told(), "");
  EXPECT_EQ(sent, Names{"C2G_PURCHASE_COMPLETE"});  // only A is reported; the next report waits for the answer
  UserDataManagerServer::SetUserUUID(8);
  EXPECT_EQ(unconfirmedPurchases(), "");  // another player's purchases aren't listed
  // Player 8 has no orders, so this call sends nothing and `sent` keeps its single entry.
  GameMsgHandler::ReportPaidPurchases();
  UserDataManagerServer::SetUserUUID(7);
  EXPECT_EQ(sent.size(), 1u);

  // This call reports A again, although its first report was never answered.
  GameMsgHandler::ReportPaidPurchases();
  EXPECT_EQ(sent.size(), 2u);
  // The answer removes A and starts the next report. B is too long, so it's skipped and C is sent.
  // B must not block the purchases behind it.
  receive(G2C_Purchase_Complete{{.PurchaseID = "A"}});
  EXPECT_EQ(unconfirmedPurchases(), "BC");
  EXPECT_EQ(sent.size(), 3u);
  receive(G2C_Purchase_Complete{{.PurchaseID = "C"}});
  EXPECT_EQ(unconfirmedPurchases(), "B");
  EXPECT_EQ(sent.size(), 3u);
  // B is the only order left and can't be sent, so the player is told about it.
  EXPECT_TRUE(told().contains("B"));
}

TEST_F(Purchases, AreReportedAgainAtTheNextLoginAfterARefusal) {
  for (const auto passing : {EProtocolResult::验证错误请重新登陆, EProtocolResult::服务器异常, EProtocolResult::配置ID错误}) {
    buy("A");
    // The refusal doesn't contain a purchase id. The handler can only relate it to A because a
    // single report is waiting.
    receive(G2C_Purchase_Complete{}, {.Result = passing});
    EXPECT_EQ(unconfirmedPurchases(), "A");
    sent.clear();
    GameMsgHandler::ReportPaidPurchases();  // each login calls this function
    EXPECT_EQ(sent, Names{"C2G_PURCHASE_COMPLETE"});
    // Confirming A empties the list, so the next result code starts with the same state.
    receive(G2C_Purchase_Complete{{.PurchaseID = "A"}});
    EXPECT_EQ(unconfirmedPurchases(), "");
  }
}

TEST_F(Purchases, APurchaseThatCantBeDeliveredIsReportedToThePlayer) {
  using enum EProtocolResult;
  // With these results, another report wouldn't help, so the player is told at once. In the test
  // above, the order is kept silently for the next login.
  for (const auto& [id, final] :
       {std::pair("first", ID错误), {"second", 对象ID错误}, {"third", 购买次数上限}, {"fourth", 购买数量已达上限}}) {
    buy(id);
    receive(G2C_Purchase_Complete{}, {.Result = final});
    EXPECT_TRUE(told().contains(id));
    // The order stays saved while the prompt is open. Only the OK button removes it, so the
    // message can't get lost before the player has seen it.
    EXPECT_EQ(unconfirmedPurchases(), id);
    MainManager::UI().GetTargetUI<Page_popUp>()->request().OKButtonClick();
    EXPECT_EQ(unconfirmedPurchases(), "");
    // Without this, told() could find the old prompt in the next round.
    MainManager::UI().HidePopUp();
    frames(10);
  }
}

TEST_F(Purchases, ARefusedReceiptIsShownToItsBuyerUntilItIsAccepted) {
  const KestoSDK::PurchaseCompleteData purchase{.PayLoad = "order", .UniqueID = "1", .PurchaseID = "A"};
  // The order is saved while player 7 is logged in, which makes him the buyer. The refused
  // purchase has the same PayLoad, so it can be matched with this order.
  StoreOrders::save({{.PayLoad = "order", .PurchaseID = "A"}});
  UserDataManagerServer::SetUserUUID(8);
  GameMsgHandler::ShowRefusedPurchase(purchase);
  EXPECT_EQ(told(), "");
  UserDataManagerServer::SetUserUUID(7);
  GameMsgHandler::ShowRefusedPurchase(purchase);
  // The message must still be there after the pages of the old scene are closed.
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_SwitchScene);
  EXPECT_TRUE(told().contains("A"));
  // When the same purchase is accepted later, the message is no longer true and must disappear.
  GameMsgHandler::SendPurchaseComplete(purchase);
  EXPECT_EQ(told(), "");
}

TEST_F(Purchases, PurchasesWaitForTheLogin) {
  // The connection is open, but the player isn't in the game yet. A purchase at this time must be
  // saved without being sent.
  MainManager::Reconnet().OnConnected();
  buy("A");
  EXPECT_EQ(sent, Names{});
  EXPECT_EQ(unconfirmedPurchases(), "A");
  MainManager::Reconnet().OnEnterGame();
  GameMsgHandler::ReportPaidPurchases();
  EXPECT_EQ(sent, Names{"C2G_PURCHASE_COMPLETE"});
}

TEST_F(Purchases, APurchaseRefreshesItsOffer) {
  giveTable("ConfigRecharge", R"(["1"] = {Id = 1, RechargeType = 100}, ["2"] = {Id = 2, RechargeType = 300},
                                 ["3"] = {Id = 3, RechargeType = 500}, ["4"] = {Id = 4, RechargeType = 999},
                                 ["6"] = {Id = 6, RechargeType = 700}, ["7"] = {Id = 7, RechargeType = 800})");
  // Offer 5 is missing from the table and "none" isn't a number. Neither may send a request or
  // disturb the answers after it. The types 700 and 800 cause the last two requests.
  for (const auto* offer : {"1", "2", "3", "4", "5", "6", "7", "none"}) receive(G2C_Purchase_Complete{{.configID = offer}});
  EXPECT_EQ(sent, (Names{"C2G_LVFUND_INFO", "C2G_MONTHLYBAG_INFO", "C2G_MUSTBUY_INFO", "C2G_DAILYBAG_INFO"}));
}

TEST_F(Purchases, AnOfferCantBeBoughtAgainUntilItsStateHasArrived) {
  giveTable("ConfigRecharge", R"(["1"] = {Id = 1, RechargeType = 700}, ["2"] = {Id = 2, RechargeType = 800})");
  EXPECT_FALSE(OfferSales::isUnderWay(1));
  buy("A");
  // The offer is found by the UniqueID "1" that buy() sets, not by the purchase id "A".
  EXPECT_TRUE(OfferSales::isUnderWay(1));
  // The order is now confirmed and removed, but the offer stays blocked because its new state
  // isn't known yet.
  receive(G2C_Purchase_Complete{{.configID = "1", .PurchaseID = "A"}});
  EXPECT_EQ(unconfirmedPurchases(), "");
  receive(G2C_DailyBag_Info{});  // this message is about another type of offer, so offer 1 stays blocked
  EXPECT_TRUE(OfferSales::isUnderWay(1));
  EXPECT_FALSE(OfferSales::isUnderWay(2));
  // Offer 1 has the type 700, and this message brings the state of that type, so the offer can be
  // bought again.
  receive(G2C_MustBuy_Info{});
  EXPECT_FALSE(OfferSales::isUnderWay(1));
}

TEST_F(Purchases, ARewardIsShownOnceEvenIfReportedTwice) {
  const auto shows = [](const auto& push) {
    receive(push);
    const bool shown = MainManager::UI().GetTargetUI("Page_General_Award", false) != nullptr;
    // The page is closed each time, so the next call can't mistake an old page for a new one.
    MainManager::UI().CloseUI("Page_General_Award");
    frames(10);
    return shown;
  };
  const std::vector<CLS_AwardItem> awards{{.Type = EAwardType::元宝, .Count = 1}};
  buy("A");
  EXPECT_TRUE(shows(G2C_LvFund_PushAward{awards}));
  EXPECT_TRUE(shows(G2C_Vip_PushAward{awards}));  // the same purchase has also raised the VIP level
  // All three messages have equal awards. Only this one repeats both the kind of message and the
  // awards, so only this one is dropped.
  EXPECT_FALSE(shows(G2C_LvFund_PushAward{awards}));
}

class Offers : public WithHandlers {};

TEST_F(Offers, ACompletedTimedBagReturnsInItsNextPeriod) {
  // Each pair holds a day and its progress. The bag is complete only if every day has reached 3,
  // so {1, 3} with {2, 2} isn't enough.
  const auto done = [](OrderedMap<std::int32_t, std::int32_t> days) {
    receive(G2C_TimedBag_Info{.DictInfo = std::move(days)});
    return BoonsManager::Instance().TimeLimitHaveDown;
  };
  const auto listed = [](int day) {
    receive(G2C_Preference_Info{{{2003, {.Id = 2003, .TimeOpen = DateTime(2030, 1, day)}}}});
    return BoonsManager::Instance().TimeLimitHaveDown;
  };
  // The start of the period must be known first, so that the later lists can be compared with it.
  listed(1);
  for (const int open : {0, 1, 2}) EXPECT_FALSE(done({{1, 3}, {2, open}})) << open;
  EXPECT_TRUE(done({{1, 3}, {2, 3}}));
  // A list with the same start keeps the completed state. A start on day 8 begins a new period,
  // which resets it.
  EXPECT_TRUE(listed(1));
  EXPECT_FALSE(listed(8));
}

TEST_F(Offers, AClaimRefreshesTheOfferEvenWithoutAnAward) {
  // The answer has no awards, so no page may open. The request for the bag's state must be sent
  // all the same.
  receive(G2C_TimedBag_GetAward{});
  EXPECT_EQ(sent, Names{"C2G_TIMEDBAG_INFO"});
  EXPECT_TRUE(MainManager::UI().GetOpenlist().empty());
}

}  // namespace
