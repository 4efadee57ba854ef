// Tests the shops, the markets where players trade, and the banquet hall, which gives random generals.
#include <map>

#include "../sandbox/constants.h"
#include "../sandbox/mails.h"
#include "../sandbox/tables.h"
#include "data/tables/buildings.h"
#include "data/tables/market.h"
#include "data/tables/offers.h"
#include "data/tables/warriors.h"
#include "direct_client.h"
#include "protocol/activity/Charge.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/activity/Purchase.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/Auction.h"
#include "protocol/economy/Draw.h"
#include "protocol/economy/Exchange.h"
#include "protocol/economy/Item.h"
#include "protocol/economy/Shop.h"
#include "protocol/social/Mail.h"

namespace {

// Checks that trades move exactly the right goods and money, and that limits, refills and
// guarantees hold. Each test gives the player goods or currency directly, sends requests through
// client and compares balances, lists or mails before and after. Where simulated buyers, expiry or
// daily refills matter, client.wait moves the clock between the two looks. The banquet tests first
// set how many generals the player can have, because a full list refuses draws.
class Markets : public WithWorld {
protected:
  DirectClient client{world};
  Player& player = *client.player;

  Markets() { player.start(); }
};

TEST_F(Markets, SimulatedPlayersBuyOnlyCheapOffers) {
  // Simulated players pay at most 21 gold for an item with the id 64000101.
  player.gain({.Type = EAwardType::道具, .ConfigId = 64000101, .Count = 3});
  // Each offer sells one piece, so the three pieces that the player has gained are enough for the
  // three prices.
  const auto offer = [&](std::int64_t price) {
    return client.ask<G2C_Auction_SellItem>(C2G_Auction_SellItem{{64000101, 1}, price})->AuctionInfoItem.AuctionInfoBase;
  };
  // The prices lie around the limit: 21 is just acceptable and 22 is just too much. 9999 is so
  // high that the offer must first be reviewed.
  const auto fair = offer(21), dear = offer(22), absurd = offer(9999);
  EXPECT_FALSE(dear.Review);
  EXPECT_TRUE(absurd.Review);
  const auto gold = player.base.Gold;
  client.wait(10);
  const auto left = client.ask<G2C_Auction_Onsale>(C2G_Auction_Onsale{})->DictItem;
  EXPECT_FALSE(left.contains(fair.Id));
  // Both offers must be there before the next check looks one up and uses the result.
  ASSERT_TRUE(left.contains(dear.Id) && left.contains(absurd.Id));
  // Ten minutes are enough to end the review, but the offer itself stays unsold.
  EXPECT_FALSE(left.find(absurd.Id)->AuctionInfoBase.Review);
  EXPECT_GT(player.base.Gold, gold);
  EXPECT_EQ(client.ask<G2C_Auction_GetLog>(C2G_Auction_GetLog{int(EAuctionLogType::Sell)})->ListAuctionLog.size(), 1u);
}

TEST_F(Markets, UnsoldGoodsReturnWithAMail) {
  player.gain({.Type = EAwardType::武将, .ConfigId = 3102, .Count = 1});
  // The id is kept because the general leaves the player's list while he is on offer. It also
  // shows later that the same general has come back, and only once.
  const auto general = player.warriors.back().Id;
  ASSERT_TRUE(client.ask<G2C_Auction_SellWarrior>(C2G_Auction_SellWarrior{general, 9999}));
  player.gain({.Type = EAwardType::道具, .ConfigId = 64000101, .Count = 1});
  // Counted before the item is listed, so equality after three days means that it has returned.
  const auto before = player.owned({.Type = EAwardType::道具, .ConfigId = 64000101});
  ASSERT_TRUE(client.ask<G2C_Auction_SellItem>(C2G_Auction_SellItem{{64000101, 1}, 9999}));
  client.wait(3 * 24 * 60);
  EXPECT_TRUE(client.ask<G2C_Auction_Onsale>(C2G_Auction_Onsale{})->DictItem.empty());
  EXPECT_EQ(player.owned({.Type = EAwardType::道具, .ConfigId = 64000101}), before);
  EXPECT_EQ(std::ranges::count(player.warriors, general, &CLS_WarriorInfo::Id), 1);
  EXPECT_EQ(client.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail.back().Title, "交易所退回");
}

TEST_F(Markets, TheAwardsOfAllMailsCanBeClaimedOnce) {
  // Tells whether the server has answered with awards. If nothing is left to claim, the request is
  // refused, so the second call gives false.
  const auto claimAll = [&] { return client.ask<G2C_Mail_GetAll>(C2G_Mail_GetAll{}).has_value(); };
  claimAll();  // the awards of the first mail, which welcomes the player
  const auto before = player.base.Gem;
  for (const int ingots : {5, 7}) post(player, {.listAward = {{.Type = EAwardType::元宝, .Count = ingots}}});
  EXPECT_TRUE(claimAll());
  EXPECT_FALSE(claimAll());
  // The two mails bring 5 + 7 = 12 ingots.
  EXPECT_EQ(player.base.Gem, before + 12);

  const auto saved = client.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail.front().Id;
  ASSERT_TRUE(client.ask<G2C_Mail_Save>(C2G_Mail_Save{saved}));
  // Deletes the mails that were read, except the one that the player has saved.
  const auto left = client.ask<G2C_Mail_DeleteReaded>(C2G_Mail_DeleteReaded{})->ListMail;
  ASSERT_EQ(left.size(), 1u);
  EXPECT_EQ(left.front().Id, saved);
}

TEST_F(Markets, TheMonthlyCardPaysDaily) {
  const auto card = std::to_string(std::ranges::find(table<ConfigRecharge>(), 200, &ConfigRecharge::RechargeType)->Id);
  ASSERT_TRUE(client.ask<G2C_Purchase_Complete>(C2G_Purchase_Complete{{.configID = card, .PurchaseID = "A"}}));
  // Taken after the purchase, so ingots that come with the purchase itself aren't counted as daily
  // pay.
  const auto atFirst = player.base.Gem;
  // Adds what has reached the player directly to what still waits in mails. The waits add up: the
  // calls look at the player after 1, 4 and 44 days.
  const auto broughtAfter = [&](int days) {
    client.wait(24 * 60 * days);
    for (const auto call : EverySecond::all()) call(player);
    auto ingots = player.base.Gem - atFirst;
    for (const auto& mail : client.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail)
      if (mail.Title == "月卡元宝") ingots += client.ask<G2C_Mail_Read>(C2G_Mail_Read{mail.Id})->Details.listAward.at(0).Count;
    return ingots;
  };
  EXPECT_EQ(broughtAfter(1), 50);
  EXPECT_EQ(broughtAfter(3), 4 * 50);
  // The card pays for 30 days only, so 44 days bring 30 * 50 = 1500 ingots.
  EXPECT_EQ(broughtAfter(40), 30 * 50);
}

// If an answer was lost, the client repeats its request and gets the same answer without buying twice. A new request buys again.
TEST_F(Markets, ARepeatedRequestBuysOnce) {
  player.base.Gem = 100'000;
  // The number marks the request. Both the first request and its repetition must get an answer, so
  // only the change of the ingots shows whether something was bought.
  const auto buy = [&](std::int64_t number) {
    const auto before = player.base.Gem;
    EXPECT_TRUE(client.ask<G2C_CumulativeBuy_Buy>(C2G_CumulativeBuy_Buy{}, {.Pin = number}));
    return player.base.Gem != before;
  };
  EXPECT_TRUE(buy(7));
  EXPECT_FALSE(buy(7));
  EXPECT_TRUE(buy(8));
}

TEST_F(Markets, AnItemThatIsListedTwiceIsPaidTwice) {
  constexpr std::int32_t pill = 64000301, stamina = 22;
  player.items = {{.Id = pill, .Count = 1}};
  // Each entry alone could be paid with the single pill, but together they need two. The server
  // must add up equal entries before it checks the bag. The next request succeeds, so the refusal
  // has used up nothing.
  EXPECT_EQ(client.resultOf(C2G_Item_ResourcesUse{{{pill, 1}, {pill, 1}}, stamina}), EProtocolResult::道具不足);
  EXPECT_EQ(client.resultOf(C2G_Item_ResourcesUse{{{pill, 1}}, stamina}), EProtocolResult::成功);
}

TEST_F(Markets, BoundItemsAndBusyGeneralsCantBeSold) {
  constexpr int winterPoints = 69990804;
  player.gain({.Type = EAwardType::道具, .ConfigId = winterPoints, .Count = 100});
  EXPECT_FALSE(client.ask<G2C_Auction_SellItem>(C2G_Auction_SellItem{{winterPoints, 100}, 1}));
  player.gain({.Type = EAwardType::武将, .ConfigId = 3102, .Count = 1});
  auto& general = player.warriors.back();
  general.InExileAtt = true;
  EXPECT_FALSE(client.ask<G2C_Auction_SellWarrior>(C2G_Auction_SellWarrior{general.Id, 9999}));
  // The flag is cleared before the list is saved below, so the restored general is free and can be
  // sold at the end.
  general.InExileAtt = false;
  // Leaves the player with this one general for a moment and keeps the full list in others.
  const auto others = std::exchange(player.warriors, {general});
  EXPECT_FALSE(client.ask<G2C_Auction_SellWarrior>(C2G_Auction_SellWarrior{general.Id, 9999}))
      << "the last general can't be sold";
  player.warriors = others;
  EXPECT_TRUE(client.ask<G2C_Auction_SellWarrior>(C2G_Auction_SellWarrior{player.warriors.back().Id, 9999}));
}

TEST_F(Markets, SimulatedPlayersFillOnlyFavourableOrders) {
  player.gain({.Type = EAwardType::金币, .Count = 1000});
  for (const int price : {9, 10})
    ASSERT_TRUE(client.ask<G2C_Exchange_Shelves>(C2G_Exchange_Shelves{int(EDesignMode::ShelvesSell), price, 200}));
  // The server refuses 399 gold, because the amount must be a multiple of 100.
  EXPECT_FALSE(client.ask<G2C_Exchange_Shelves>(C2G_Exchange_Shelves{int(EDesignMode::ShelvesSell), 9, 399}));
  const auto ingots = player.base.Gem;
  client.wait(10);
  const auto left = client.ask<G2C_Exchange_List>(C2G_Exchange_List{int(EDesignFlag::Self), int(EDesignMode::ShelvesSell), 1});
  ASSERT_EQ(left->ListDesign.size(), 1u);
  EXPECT_EQ(left->ListDesign[0].Price, 10);
  // The price is for 100 gold, so the 200 gold sold at 9 bring 2 * 9 = 18 ingots. The order at 10
  // remains.
  EXPECT_EQ(player.base.Gem, ingots + 2 * 9);
}

TEST_F(Markets, ShopPagesAreRefilledDailyOrWeekly) {
  constexpr int daily = 101, weekly = 401;
  player.gain({.Type = EAwardType::元宝, .Count = 10'000});
  player.gain({.Type = EAwardType::武神积分, .Count = 10'000});
  const auto left = [&](int goods) {
    const auto pages = client.ask<G2C_Shop_List>(C2G_Shop_List{})->DictPage;
    // The number of the goods gives the page: 101 / 100 - 1 = 0 for the daily goods and 401 / 100
    // - 1 = 3 for the weekly ones.
    return pages.find(goods / 100 - 1)->DictGoods.find(goods)->AmoutCanBuy;
  };
  for (const int goods : {daily, weekly}) {
    ASSERT_TRUE(client.ask<G2C_Shop_Buy>(C2G_Shop_Buy{goods, 20}));
    EXPECT_EQ(left(goods), 0);
  }
  client.wait(24 * 60);
  EXPECT_EQ(left(daily), 20);
  EXPECT_EQ(left(weekly), 0);
  // Together with the first day this makes seven days, so the weekly goods have been refilled as
  // well.
  client.wait(6 * 24 * 60);
  EXPECT_EQ(left(weekly), 20);
}

TEST_F(Markets, QuickPurchasesCostTheSameAsInTheShop) {
  // Maps an item to its price in gold when it is bought quickly. The shop's price is in ingots, so
  // it is multiplied by the exchange rate before the comparison.
  std::map<int, int> inGold{{number(EGlobalId::副本扫荡消耗道具), number(EGlobalId::扫荡卷快捷购买元宝价格)},
                            {number(EGlobalId::装备强化防爆符道具), number(EGlobalId::装备强化防爆符价格)}};
  for (const auto& ware : table<ConfigShopSpeedUp>()) inGold[ware.ItemId] = ware.Price;
  int compared = 0;
  for (const auto& goods : table<ConfigShopGoods>()) {
    if (goods.MoneyType != int(EAwardType::元宝) || !inGold.contains(goods.ConfigId)) continue;
    EXPECT_EQ(inGold[goods.ConfigId], goods.Price * number(EGlobalId::元宝转换金币比例)) << goods.ConfigId;
    ++compared;
  }
  // Without this check the test would also pass if no item were found in both places.
  EXPECT_GE(compared, 3);
}

TEST_F(Markets, TheBanquetsScoreRestartsAfterItsLastChest) {
  player.misc.set(EFlagInt::武将背包上限, 1000);
  // 110 tickets allow ten for each of the eleven draws.
  player.gain({.Type = EAwardType::道具, .ConfigId = 63000101, .Count = 110});
  for (int i = 0; i < 11; ++i) ASSERT_TRUE(client.ask<G2C_Draw_Luck>(C2G_Draw_Luck{1, int(EDrawType::五次)}));
  EXPECT_EQ(client.ask<G2C_Draw_GetInfo>(C2G_Draw_GetInfo{})->DrawScore, 100);  // the score can't exceed 100
  // The score starts again only when all four chests have been taken, and then their marks are
  // cleared, too.
  for (int box = 1; box <= 4; ++box) EXPECT_TRUE(client.ask<G2C_Draw_GetAward>(C2G_Draw_GetAward{box})) << box;
  const auto next = client.ask<G2C_Draw_GetInfo>(C2G_Draw_GetInfo{});
  EXPECT_EQ(next->DrawScore, 0);
  EXPECT_TRUE(next->ListDrawFlag.empty());
}

TEST_F(Markets, AFullListOfGeneralsRefusesDraws) {
  const CLS_AwardItem ticket{.Type = EAwardType::道具, .ConfigId = 63000101, .Count = 1};
  player.gain(ticket);
  const auto tickets = player.owned(ticket);
  for (const bool hasRoom : {false, true}) {
    // hasRoom adds 0 or 1 to the present number of generals. With 5 generals the limit is first 5,
    // which refuses the draw and keeps the ticket, and then 6, which allows one draw for one
    // ticket.
    player.misc.set(EFlagInt::武将背包上限, std::int32_t(player.warriors.size()) + hasRoom);
    EXPECT_EQ(client.ask<G2C_Draw_Luck>(C2G_Draw_Luck{1, int(EDrawType::一次)}).has_value(), hasRoom);
    EXPECT_EQ(player.owned(ticket), tickets - hasRoom);
  }
}

TEST_F(Markets, MythicalGeneralsAreRareButGuaranteedInTime) {
  constexpr int rounds = 50, mythic = 6;
  player.misc.set(EFlagInt::武将背包上限, 1000);
  player.gain({.Type = EAwardType::道具, .ConfigId = 63000101, .Count = 10 * rounds});
  int mythicals = 0, sinceLastMythic = 0;
  for (int round = 0; round < rounds; ++round) {
    const auto answer = client.ask<G2C_Draw_Luck>(C2G_Draw_Luck{1, int(EDrawType::五次)});
    for (const auto& general : answer.value().ListAward) {
      const bool isMythic = row<ConfigWarrior>(general.ConfigId)->Quality == mythic;
      mythicals += isMythic;
      sinceLastMythic = isMythic ? 0 : sinceLastMythic + 1;
      // Counts the generals since the last mythical one across all rounds. If SrTotalNum were 50,
      // 49 others in a row would be allowed, but the 50th would have to be mythical.
      ASSERT_LT(sinceLastMythic, row<ConfigDraw>(1)->SrTotalNum);
    }
  }
  // The upper bound is 10 * 50 / 5 = 100 mythical generals.
  EXPECT_LT(mythicals, 10 * rounds / 5);
}

}  // namespace
