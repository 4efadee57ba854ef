// Tests the shop, and the trading house, where players sell goods to each other.
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "handlers_fixture.h"
#include "protocol/economy/Exchange.h"
#include "protocol/economy/Shop.h"
#include "stores/CocInfoMgr.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

// Fixture for the trading house. Its tables define goods 7, 8 and 9, and the offers in these tests
// refer to them by those ids. Items 7 and 8 differ in both GoodsType2 and Quality, so a filter by
// either value picks just one of them.
class TradingHouse : public WithHandlers {
protected:
  TradingHouse() {
    giveTable("ConfigItem", R"(["7"] = {Id = 7, Quality = 3, GoodsType = 401, GoodsType2 = 1, MinTradePrice = 20},
                               ["8"] = {Id = 8, Quality = 5, GoodsType = 401, GoodsType2 = 2})");
    giveTable("ConfigWarrior", R"(["9"] = {Id = 9, Quality = 3, GoodsType = 201})");
    giveTable("ConfigAuction", R"(["1"] = {Id = 1, GoodsType = 401}, ["2"] = {Id = 2, GoodsType = 201})");
  }

  // Builds an item offer. The price is for one unit, so item(1, 7, 10, 5) offers ten of item 7 for
  // 50 in total. The first argument is the id of the offer and the second is the id of the item,
  // so several offers can sell the same item.
  static CLS_AuctionInfoItem item(std::int64_t offer, std::int32_t id, std::int32_t count, std::int64_t price) {
    return {{.Id = offer, .Price = price}, {.Id = id, .Count = count}};
  }
  // The offers are keyed by their own id, as in a message from the server. TotalCount is the
  // number of offers on all pages together, not the number in this message.
  static G2C_Auction_ListItem page(int number, int total, std::vector<CLS_AuctionInfoItem> offers) {
    G2C_Auction_ListItem page{.SubType = int(EGoodsType::装备材料), .PageIndex = number, .TotalCount = total};
    for (const auto& offer : offers) page.DictItem[offer.AuctionInfoBase.Id] = offer;
    return page;
  }
  // Returns the ids in the order in which the house lists them, so the tests check filtering and
  // sorting at once. An argument that is left out doesn't restrict the list.
  std::vector<std::int64_t> offers(std::optional<int> subType = {}, std::optional<int> quality = {}) const {
    std::vector<std::int64_t> ids;
    for (const auto& offer : house().GetCocInfoBySubType(subType, quality)) ids.push_back(offer.mAuctionInfo.Id);
    return ids;
  }
  static CocInfoMgr& house() { return CocInfoMgr::Instance(); }
  using Ids = std::vector<std::int64_t>;
};

TEST_F(TradingHouse, OffersAreSortedByTotalPrice) {
  house().IsRequestType(EGoodsType::装备材料);
  // The totals are 10 * 5 = 50 for offer 1 and 1 * 30 = 30 for offer 2, so offer 2 comes first
  // although its unit price is higher. The offer with id 0 would be the cheapest at 1, but it
  // doesn't get into the list.
  receive(page(1, 4, {item(1, 7, 10, 5), item(2, 8, 1, 30), item(0, 7, 1, 1)}));
  EXPECT_EQ(offers(), (Ids{2, 1}));
  EXPECT_EQ(offers(1), Ids{1});
  EXPECT_EQ(offers({}, 5), Ids{2});
  sent.clear();
  house().IsRequestPage(2);
  EXPECT_EQ(sent, Names{});
  house().IsRequestPage(3);
  EXPECT_EQ(sent, Names{"C2G_AUCTION_LISTITEM"});
  receive(page(2, 4, {item(2, 8, 1, 99), item(3, 7, 1, 1)}));  // offer 2 has moved to page 2, so it arrives twice
  // Offer 3 costs 1 and offer 1 costs 50. Offer 2 still precedes offer 1, so its price of 30 from
  // page 1 counts. With the 99 from page 2, the order would be 3, 1, 2.
  EXPECT_EQ(offers(), (Ids{3, 2, 1}));

  // The answer below doesn't name an offer. The house has to take the id from this request, so the
  // purchase must come before the answer.
  house().BuyGoodsByListIdAndType(2, ECocGoodsType::Item);
  receive(G2C_Auction_BuyItem{});
  EXPECT_EQ(offers(), (Ids{3, 1}));
  // Page 1 starts the list again, while page 2 above was added to it. That is why just offer 9
  // remains.
  receive(page(1, 1, {item(9, 7, 1, 1)}));
  EXPECT_EQ(offers(), Ids{9});
}

TEST_F(TradingHouse, TheNextPageIsRequestedOnlyIfThereIsOne) {
  house().IsRequestType(EGoodsType::装备材料);
  receive(page(1, 150, {item(1, 7, 1, 5)}));
  // Forgets the requests recorded so far, so that the next check sees just the one from
  // RequestMore().
  sent.clear();
  EXPECT_TRUE(house().RequestMore());
  EXPECT_EQ(sent, Names{"C2G_AUCTION_LISTITEM"});
  // 150 offers need two pages of 100, so the client requests no third page, although page 2 contains only one offer.
  receive(page(2, 150, {item(2, 8, 1, 6)}));
  EXPECT_FALSE(house().RequestMore());
  // Item 8 has quality 5, so this shows that the offer from page 2 was added even though no
  // further page follows.
  EXPECT_EQ(offers({}, 5), Ids{2});
}

TEST_F(TradingHouse, APageOfOffersNotifiesOnlyItsOwnScreen) {
  Scope scope;
  Names received;
  for (const char* event : {DispatcherName::UI_CocNewBuyRefresh_Event, DispatcherName::UI_CocNewSellList_Event})
    MessageDispatcher::AddListener(scope, event, [&received, event](const Message&) { received.push_back(event); });
  house().IsRequestType(EGoodsType::装备材料);
  receive(page(1, 1, {item(1, 7, 1, 30)}));
  // The second message equals the first. Just this flag changes, so it alone decides which of the
  // two screens is notified.
  house().mSellOrBuy = false;
  receive(page(1, 1, {item(1, 7, 1, 30)}));
  EXPECT_EQ(received, (Names{"UI_CocNewBuyRefresh_Event", "UI_CocNewSellList_Event"}));
}

TEST_F(TradingHouse, ASearchFindsGoodsOfTheOpenCategory) {
  // One answer contains an item and a warrior. Offer 2 sells the warrior with the id 5, whose
  // table row is 9.
  const G2C_Auction_Search found{.DictItem = {{1, item(1, 7, 1, 30)}},
                                 .DictWarrior = {{2, {{.Id = 2, .Price = 50}, {.Id = 5, .ConfigId = 9}}}}};
  // The same answer is delivered for both categories, and each time the offer of the other
  // category must be left out.
  for (const auto& [category, offer] : {std::pair(EGoodsType::武将, 2), std::pair(EGoodsType::装备材料, 1)}) {
    house().IsRequestType(category);
    receive(found);
    EXPECT_EQ(offers(), Ids{offer});
  }
}

TEST_F(TradingHouse, ABoughtOfferDisappearsFromTheListAndTheSearch) {
  house().IsRequestType(EGoodsType::武将);
  const CLS_AuctionInfoWarrior first{{.Id = 1, .Price = 50}, {.Id = 5, .ConfigId = 9}},
      second{{.Id = 2, .Price = 60}, {.Id = 6, .ConfigId = 9}};
  receive(G2C_Auction_ListWarrior{
      .SubType = int(EGoodsType::武将), .PageIndex = 1, .TotalCount = 2, .DictWarrior = {{1, first}, {2, second}}});
  // From here on offers() returns the result of the search, while the full list of two offers is
  // kept behind it. The purchase must remove offer 1 from both, and endSearch() makes the full
  // list visible again.
  receive(G2C_Auction_Search{.DictWarrior = {{1, first}}});
  // Clears the events of the list and the search, so that the comparison at the end covers the
  // purchase and the end of the search. It also checks that the refresh comes before the message
  // of success.
  events.clear();
  house().BuyGoodsByListIdAndType(1, ECocGoodsType::Warrior);
  receive(G2C_Auction_BuyWarrior{});
  EXPECT_EQ(offers(), Ids{});
  house().endSearch();
  EXPECT_EQ(offers(), Ids{2});
  EXPECT_EQ(events, (Names{DispatcherName::UI_CocNewBuyRefresh_Event, DispatcherName::UI_CocNewBuySuccess_Event}));
}

TEST_F(TradingHouse, AnOfferThatAnotherPlayerHasBoughtDisappears) {
  UserDataManagerServer::SetUserInfoBase({.VipLevel = 1});  // others must first win a fight of the story
  MainManager::UI().OpenUI("Page_CocNew", EUIOderType::StackUI);
  frames(4);
  receive(page(1, 2, {item(1, 7, 1, 30), item(2, 7, 1, 40)}));
  frames(15);
  auto& screen = *MainManager::UI().GetTargetUI("Page_CocNew")->mUIShowObj;
  // Buys through the real screen: chooses an offer, presses the button, confirms, and then answers
  // with the given refusal. The frames in between let the screen react to the first tap before the
  // button is needed.
  const auto buyFirst = [&](EProtocolResult refusal) {
    input().tap(*screen.findDeep("Sol_ItemInfo(Clone)"));
    frames(30);
    input().tap(*screen.findDeep("Btn_BuyBtn"));
    confirm();
    receive(G2C_Auction_BuyItem{}, {.Result = refusal});
  };
  // A lack of gold says nothing about the offer itself, so it stays in the list. In the second
  // case the offer has already been traded, and the client must remove it although its own
  // purchase failed.
  buyFirst(EProtocolResult::交易买入所需金币不足);
  EXPECT_EQ(offers(), (Ids{1, 2}));
  buyFirst(EProtocolResult::交易单子已经交易);
  EXPECT_EQ(offers(), Ids{2});
}

TEST_F(TradingHouse, SellersSeeTheCheapestOffersWhateverTheOrderForBuyersIs) {
  Scope scope;
  std::optional<int> order;
  // Listens to both events, because mSellOrBuy decides which one a page sends. The listener reads
  // the order from the request that belongs to the page just received.
  for (const char* event : {DispatcherName::UI_CocNewBuyRefresh_Event, DispatcherName::UI_CocNewSellList_Event})
    MessageDispatcher::AddListener(scope, event,
                                   [&](const Message&) { order = currentRequest<C2G_Auction_ListItem>().value().Order; });
  house().SortByType(false);
  for (const bool buys : {true, false}) {
    house().mSellOrBuy = buys;
    house().IsRequestType(EGoodsType::装备材料);
    receive(page(1, 1, {item(1, 7, 1, 30)}));
    // If no event arrived, order would be empty in the first round and still 1 in the second, so
    // both comparisons would fail.
    EXPECT_EQ(order, buys ? 1 : 0);
  }
}

TEST_F(TradingHouse, RecordsContainThePriceOfTheWholeTrade) {
  Scope scope;
  std::vector<std::int64_t> prices;
  MessageDispatcher::AddListener(scope, DispatcherName::UI_CocNewSellDes_Event, [&](const Message& sales) {
    for (const auto& sale : sales.Data.get(std::vector<CLS_AuctionLog>{})) prices.push_back(sale.Price);
  });
  // The server sends the price of one unit. The records must contain 3 * 50 = 150 and 1 * 70 = 70
  // by the time the event reaches its listeners.
  receive(G2C_Auction_GetLog{int(EAuctionLogType::Sell), {{.Count = 3, .Price = 50}, {.Count = 1, .Price = 70}}});
  EXPECT_EQ(prices, (std::vector<std::int64_t>{150, 70}));
}

TEST_F(TradingHouse, SellsOnlyAboveTheLowestPrice) {
  // Item 7 has a MinTradePrice of 20. The limit itself is refused without a request, and 21 is the
  // first price that is sent.
  house().SellGoodByGoodsInfoAndPrice(ECocGoodsType::Item, 7, 7, 20, 1);
  EXPECT_EQ(sent, Names{});
  house().SellGoodByGoodsInfoAndPrice(ECocGoodsType::Item, 7, 7, 21, 1);
  // Souls (items to exchange for a general) have no minimum price.
  house().SellGoodByGoodsInfoAndPrice(ECocGoodsType::WarriorSoul, 7, 7, 1, 1);
  EXPECT_EQ(sent, (Names{"C2G_AUCTION_SELLITEM", "C2G_AUCTION_SELLITEM"}));

  // The server confirms a sale of ten units at 21 each, so price() must return the total of 210.
  receive(G2C_Auction_SellItem{item(4, 7, 10, 21)});
  ASSERT_EQ(house().sold().size(), 1u);
  EXPECT_EQ(house().sold()[0].price(), 210);
  // As with a purchase, the answer doesn't name the offer, so the house removes the one from this
  // request.
  house().ReturnGoodsByListIdAndType(4, ECocGoodsType::Item);
  receive(G2C_Auction_ReturnItem{});
  EXPECT_TRUE(house().sold().empty());
}

TEST_F(TradingHouse, AnOrderAtTheExchangeShowsItsRemainingTimeIfTheServerSendsOnlyThatOrOnlyItsEnd) {
  MainManager::UI().OpenUI("Page_Bourse", EUIOderType::StackUI);
  frames(15);
  auto& screen = *MainManager::UI().GetTargetUI("Page_Bourse")->mUIShowObj;
  input().tap(*screen.findDeep("Tog_Pending_Buy"));
  frames(4);
  // The text shows days, hours and minutes. The extra 30 seconds keep it at 4 minutes while the
  // frames below run.
  const auto left = TimeSpan::FromSeconds(2 * 86'400 + 3 * 3600 + 4 * 60 + 30);
  // The first order contains the remaining time and the second the moment of its end, by the
  // server's clock. The field that isn't sent keeps its default value, and the text must be the
  // same in both cases.
  for (const CLS_DesignInfo& order : {CLS_DesignInfo{.Id = 1, .Count = 1, .TsRemainder = left},
                                      CLS_DesignInfo{.Id = 1, .Count = 1, .DtExpire = UIDataManager::ServerDateTime() + left}}) {
    receive(G2C_Exchange_List{.PageIndex = 1, .DesignCount = 1, .ListDesign = {order}});
    frames(4);
    EXPECT_EQ(screen.findDeep("Sol_Trade_Item(Clone)")->findDeep("Txt_Trade_Item_Time")->get<ui::Text>()->text(),
              Util::StringFormat("Exchange_timeLeft", 2, 3, 4));
  }
}

class Shop : public WithHandlers {};

// Of the three goods in the message, 2 has no row in the table and 3 has a row whose ConfigId 5
// this test defines nowhere. Goods 1 are the ones that remain.
TEST_F(Shop, GoodsMissingInTheTablesAreLeftOut) {
  giveTable("ConfigShopGoods", R"(
    ['1'] = {Id = 1, ShopTitle = 1, Type = 21, Count = 1, Price = 5, Discount = 100, Display = 1},
    ['3'] = {Id = 3, ShopTitle = 1, Type = 21, Count = 1, Price = 5, Discount = 100, Display = 1, ConfigId = 5})");
  MainManager::UI().OpenUI("Page_Shop", EUIOderType::StackUI);
  frames(4);
  receive(G2C_Shop_List{.DictPage = {{1, {.Id = 1, .DictGoods = {{1, {.Id = 2}}, {3, {.Id = 1}}, {4, {.Id = 3}}}}}}});
  frames(4);
  int shown = 0;
  // Counts the rows by the start of their name. Hidden nodes are skipped, because they can have
  // such a name without being visible to the player.
  MainManager::UI().GetTargetUI("Page_Shop")->mUIShowObj->visit([&](const Node& node) {
    shown += node.active() && node.name.starts_with("Sol_item");
  });
  EXPECT_EQ(shown, 1);
}

}  // namespace
