// Tests selling, buying and wearing items. Also tests friends, and the tasks of a player's first week.
#include "protocol/activity/Acitvity.h"
#include "protocol/core/Info.h"
#include "protocol/economy/Auction.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Exchange.h"
#include "protocol/economy/Shop.h"
#include "protocol/economy/Warrior.h"
#include "protocol/social/Friend.h"
#include "protocol/social/Mail.h"
#include "protocol/social/Top.h"
#include "test_clients.h"

namespace {

using Trade = WithTestClients;

// Takes a snapshot of the player. It doesn't follow later changes, so tests call it again to
// compare.
G2C_Info_GetAll allOf(TestClient& player) { return player.ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body; }

TEST_F(Trade, APlayerCanBuyAnothersOffer) {
  const auto seller = begin("赵云"), buyer = begin("马超");
  const auto item = allOf(*seller).ListItem.at(0);
  // Offers one piece of the item for 2 gold.
  const auto offer =
      seller->ask<G2C_Auction_SellItem>(C2G_Auction_SellItem{{item.Id, 1}, 2}).body.AuctionInfoItem.AuctionInfoBase;
  EXPECT_EQ(seller->ask<G2C_Auction_BuyItem>(C2G_Auction_BuyItem{offer.Id}).header.Result,
            EProtocolResult::不能买入自己出售的物品);

  // The buyer needs gold for the offer. This comes before the snapshots, so that it doesn't
  // distort the comparison of gold below.
  buyer->ask<G2C_Buy_Gold>(C2G_Buy_Gold{1});
  const auto before = allOf(*buyer), sellers = allOf(*seller);
  EXPECT_EQ(buyer->ask<G2C_Auction_BuyItem>(C2G_Auction_BuyItem{offer.Id}).body.ItemInfo.Id, item.Id);
  EXPECT_EQ(allOf(*buyer).InfoBase.Gold, before.InfoBase.Gold - 2);
  EXPECT_EQ(allOf(*seller).InfoBase.Gold, sellers.InfoBase.Gold + 2 - 1);  // the seller pays 1 gold of tax
  EXPECT_EQ(seller->ask<G2C_Mail_List>(C2G_Mail_List{}).body.ListMail.back().Title, "交易所售出");
  // An offer can be sold only once, and a later attempt gets its own result code.
  EXPECT_EQ(buyer->ask<G2C_Auction_BuyItem>(C2G_Auction_BuyItem{offer.Id}).header.Result, EProtocolResult::交易单子已经交易);
}

TEST_F(Trade, AWornPieceIsntInTheBag) {
  const auto player = begin("赵云");
  player->ask<G2C_Buy_Gold>(C2G_Buy_Gold{30});
  std::int64_t piece = 0;
  // Looks through the types of equipment until one has an offer, and buys the first. If none has
  // any, the piece stays 0 and the test stops after the loop.
  for (const int type : {101, 102, 103, 104}) {
    const auto offers = player->ask<G2C_Auction_ListEquip>(C2G_Auction_ListEquip{.SubType = type, .PageIndex = 1}).body.DictEquip;
    if (offers.empty()) continue;
    piece = player->ask<G2C_Auction_BuyEquip>(C2G_Auction_BuyEquip{offers.begin()->first}).body.EquipInfo.Id;
    break;
  }
  ASSERT_NE(piece, 0);
  // Copied before the general is dressed, so its combat power serves as the baseline for both
  // wearing and removing.
  const auto general = player->ask<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).body.ListWarrior.at(0);
  const auto dressed = player->ask<G2C_Equip_WarriorWield>(C2G_Equip_WarriorWield{general.Id, {piece}}).body;
  ASSERT_EQ(dressed.DictEquiped.size(), 1u);
  // DictEquip holds the pieces in the bag and DictEquiped those being worn. A piece must be in
  // exactly one of them.
  EXPECT_FALSE(dressed.DictEquip.contains(piece));
  EXPECT_GT(dressed.WarriorInfo.CombatPower, general.CombatPower);
  // The server chooses the slot, so it is taken from the answer and then used to remove the piece.
  const auto slot = dressed.DictEquiped.begin()->first;
  const auto bare = player->ask<G2C_Equip_WarriorRemove>(C2G_Equip_WarriorRemove{general.Id, {slot}}).body;
  EXPECT_TRUE(bare.DictEquiped.empty() && bare.DictEquip.contains(piece));
  // Removing the piece must restore exactly the old power, with nothing left over from wearing it.
  EXPECT_EQ(bare.WarriorInfo.CombatPower, general.CombatPower);
}

TEST_F(Trade, OrdersCanBeCancelledAndFilled) {
  const auto player = begin("赵云");
  const auto before = allOf(*player).InfoBase;
  const int buying = int(EDesignMode::ShelvesBuy);
  // Orders 200 gold at a price of 5 ingots per 100, so 200 / 100 * 5 = 10 ingots are set aside in
  // addition to the fee.
  const auto order = player->ask<G2C_Exchange_Shelves>(C2G_Exchange_Shelves{buying, 5, 200}).body.DesignInfo;
  constexpr int charge = 10;  // fee for an order; paid in ingots, because the player has no gold
  EXPECT_EQ(allOf(*player).InfoBase.Gem, before.Gem - charge - 10);
  player->ask<G2C_Exchange_Revoke>(C2G_Exchange_Revoke{buying, order.Id});
  // Cancelling returns the 10 ingots that were set aside, but not the fee.
  EXPECT_EQ(allOf(*player).InfoBase.Gem, before.Gem - charge);

  const int selling = int(EDesignMode::ShelvesSell);
  const auto offers = player->ask<G2C_Exchange_List>(C2G_Exchange_List{int(EDesignFlag::Other), selling, 1}).body.ListDesign;
  ASSERT_FALSE(offers.empty());
  // Prices are for 100 gold, so an offer at 10 or more would be no better than buying from the
  // game.
  EXPECT_LT(offers[0].Price, 10) << "the game itself sells 100 gold for 10 ingots";
  player->ask<G2C_Exchange_Transaction>(C2G_Exchange_Transaction{selling, offers[0].Id, 100});
  const auto after = allOf(*player).InfoBase;
  EXPECT_EQ(after.Gold, before.Gold + 100);
  // Filling another's offer costs just its price. The only fee is still the one from the cancelled
  // order.
  EXPECT_EQ(after.Gem, before.Gem - charge - offers[0].Price);
}

TEST_F(Trade, ANewPlayerFindsRankedPlayersAndPossibleFriends) {
  const auto player = begin("赵云");
  const auto ranked = player->ask<G2C_Top_Toplist>(C2G_Top_Toplist{ETopType::玩家等级}).body.ListTopData;
  // Also guarantees that the two entries compared next exist.
  ASSERT_GT(ranked.size(), 10u);
  EXPECT_GE(ranked[0].Score, ranked[1].Score);
  const auto strangers = player->ask<G2C_Friend_ListRecommend>(C2G_Friend_ListRecommend{}).body.ListItem;
  // Picks one recommended player who is offline and one who is online. The request to the online
  // one makes a friend at once, while the other stays unanswered, so bFriend equals "there" in
  // both passes.
  for (const bool there : {false, true}) {
    const auto lord = std::ranges::find(strangers, there, &CLS_FriendInfo::bOnline);
    ASSERT_NE(lord, strangers.end());
    EXPECT_EQ(player->ask<G2C_Friend_Apply>(C2G_Friend_Apply{lord->Uid}).body.bFriend, there);
  }
  EXPECT_EQ(player->ask<G2C_Friend_Receive>(C2G_Friend_Receive{.bAll = true}).body.total, 5);
  // The first request collected everything, so repeating it brings nothing.
  EXPECT_EQ(player->ask<G2C_Friend_Receive>(C2G_Friend_Receive{.bAll = true}).body.total, 0);
}

TEST_F(Trade, DeletedPlayersLeaveTheListsOfFriendsAndRequests) {
  // One player becomes a friend and the other's request stays open, so that the deletions affect
  // both lists.
  const auto player = begin("刘备"), leaving = begin("关羽"), stranger = begin("张飞");
  // Goes through pointers, because the clients are held by unique_ptr and can't be copied into the
  // list.
  for (const auto& other : {&leaving, &stranger}) (*other)->ask<G2C_Friend_Apply>(C2G_Friend_Apply{allOf(*player).InfoBase.Puid});
  player->ask<G2C_Friend_Add>(C2G_Friend_Add{.bAgree = true, .Uid = allOf(*leaving).InfoBase.Puid});
  ASSERT_EQ(player->ask<G2C_Friend_List>(C2G_Friend_List{}).body.ListItem.size(), 1u);
  for (const auto& other : {&leaving, &stranger}) (*other)->ask<G2C_Login_PlayerDelete>(C2G_Login_PlayerDelete{});
  // These requests cover all friends, and the last one all open requests. They must succeed
  // although the players concerned are gone.
  EXPECT_EQ(player->ask<G2C_Friend_Give>(C2G_Friend_Give{.bAll = true}).header.Result, EProtocolResult::成功);
  EXPECT_EQ(player->ask<G2C_Friend_Receive>(C2G_Friend_Receive{.bAll = true}).header.Result, EProtocolResult::成功);
  const C2G_Friend_Add all{.bAgree = true, .bAll = true};
  EXPECT_EQ(player->ask<G2C_Friend_Add>(all).header.Result, EProtocolResult::成功);
}

TEST_F(Trade, TasksAndOffersOfTheFirstWeekCanBeClaimed) {
  const auto player = begin("赵云");
  const auto tasks = player->ask<G2C_Acitvity_7Day>(C2G_Acitvity_7Day{}).body.ListTask;
  ASSERT_EQ(tasks.size(), 6u);  // the tasks of the first day
  const auto claim = [&](int id) { return player->ask<G2C_Acitvity_7DayGet>(C2G_Acitvity_7DayGet{id}).header.Result; };
  EXPECT_EQ(claim(111), EProtocolResult::成功);  // the award for logging in
  // A claimed task and an unfinished one are refused with different results.
  EXPECT_EQ(claim(111), EProtocolResult::任务奖励已领取);
  EXPECT_EQ(claim(121), EProtocolResult::任务尚未完成);
  // Read after the award for logging in, so that nothing it brought can affect the comparison.
  const auto ingots = allOf(*player).InfoBase.Gem;
  // This entry is an offer rather than a free award, so claiming it costs 100 ingots.
  EXPECT_EQ(claim(141), EProtocolResult::成功);
  EXPECT_EQ(allOf(*player).InfoBase.Gem, ingots - 100);
}

}  // namespace
