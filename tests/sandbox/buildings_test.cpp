/*
 * Has players upgrade and harvest buildings and compares the stocks and levels that the server
 * reports before and after. The tests with begin() talk to the server through messages, where
 * pushes can arrive between the answers. The tests with a DirectClient ask the world directly and
 * can let its time pass with wait(). After such a wait, the functions of EverySecond are called,
 * so that upgrades that are due get completed before the buildings are read again.
 */
#include "data/building_types.h"
#include "direct_client.h"
#include "protocol/core/Info.h"
#include "protocol/economy/BuildingPlayer.h"
#include "test_clients.h"

namespace {

using BuildingsTest = WithTestClients;

TEST_F(BuildingsTest, AnUpgradesCostReachesTheClient) {
  const auto game = begin("赵云");
  const auto before = game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.InfoBase;
  const auto all = game->ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}).body.DictBuilding;
  ASSERT_FALSE(all.empty());
  const auto& farm = all.begin()->second;

  // Only sends the request, so that the loop below can wait for the push with the new stocks.
  game->send(C2G_BuildingPlayer_Build{.Id = farm.Id});
  auto after = before;
  while (after.Silver == before.Silver) after = game->await<G2C_Info_PushAll>().body.InfoBase;  // skips pushes of other changes
  EXPECT_EQ(after.Silver, before.Silver - farm.CostGold);
  EXPECT_EQ(after.Wood, before.Wood - farm.CostWood);
  const auto begun = game->ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}).body.DictBuilding;
  EXPECT_TRUE(begun.at(farm.Id).IsInBuilding);

  // A building that is already being upgraded must refuse a second upgrade.
  EXPECT_NE(game->ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{.Id = farm.Id}).header.Result, EProtocolResult::成功);
}

TEST_F(BuildingsTest, InstantUpgradesNeedNoFreeBuilder) {
  const auto game = begin("马超");
  auto result = EProtocolResult::成功;
  std::int32_t refused = 0;
  // Starts upgrades until one is refused because the queue is full. `refused` is set before each
  // request, and the loop ends before it changes again, so it names the building that found no
  // builder.
  for (const auto& [place, building] : game->ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}).body.DictBuilding) {
    if (result == EProtocolResult::建筑升级队列已满) break;
    result = game->ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{.Id = refused = place}).header.Result;
  }
  ASSERT_EQ(result, EProtocolResult::建筑升级队列已满);

  // The same request as the refused one, but with Shuttle in its header, is accepted although the
  // queue is still full.
  game->send(C2G_BuildingPlayer_Build{.Id = refused}, {.Shuttle = "1"});
  const auto begun = game->await<G2C_BuildingPlayer_Build>();
  ASSERT_EQ(begun.header.Result, EProtocolResult::成功);
  const auto done = game->ask<G2C_BuildingPlayer_SpeedupComplete>(C2G_BuildingPlayer_SpeedupComplete{.Id = refused});
  EXPECT_EQ(done.body.Building.Level, begun.body.Building.Level + 1);
}

TEST_F(WithWorld, MinesKeepTheirStockWhenTheyGrow) {
  DirectClient lord{world};
  lord.player->base.Level = 40;
  for (const auto kind : {EAwardType::银两, EAwardType::木材, EAwardType::铁矿})
    lord.player->gain({.Type = kind, .Count = 1'000'000});
  const auto buildings = [&] { return lord.ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{})->DictBuilding; };
  const auto all = buildings();
  // Looks for an empty site of the types 1200 to 1299.
  const auto site =
      std::ranges::find_if(all, [](const auto& each) { return each.second.Level == 0 && each.second.BuildingType / 100 == 12; });
  ASSERT_NE(site, all.end());
  const auto mine = [&] { return buildings().at(site->first); };
  // Upgrades the site and lets 10 minutes pass, enough to finish it.
  const auto grow = [&] {
    ASSERT_TRUE(lord.ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{site->first}));
    lord.wait(10);
    for (const auto call : EverySecond::all()) call(*lord.player);
  };
  lord.wait(24 * 60);
  grow();
  // A fifth of an hour's yield is 12 minutes' worth. The mine may have worked during the 10
  // minutes of building, but not during the day before.
  EXPECT_LT(mine().Stock, mine().YieldPerHour / 5) << "nobody has worked here before";
  lord.wait(60);
  const auto before = mine();
  grow();
  EXPECT_GT(mine().YieldPerHour, before.YieldPerHour);
  // The old stock stays, and only the short time since then counts at the new rate.
  EXPECT_LT(mine().Stock, before.Stock + mine().YieldPerHour / 5);
}

TEST_F(WithWorld, AMineKeepsWhatTheDepotHasNoRoomFor) {
  DirectClient lord{world};
  const auto mines = lord.ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{})->DictBuilding;
  const auto mine = std::ranges::find_if(mines, [](const auto& each) {
    return EBuildingType(each.second.BuildingType) == EBuildingType::伐木场 && each.second.Stock > 10;
  });
  ASSERT_NE(mine, mines.end());
  // Leaves room for just 10 units, fewer than the mine holds.
  lord.player->base.Wood = lord.player->base.CapacityWood - 10;
  const auto harvested = lord.ask<G2C_BuildingPlayer_Harvest>(C2G_BuildingPlayer_Harvest{mine->first});
  EXPECT_EQ(harvested->CountHarvest, 10);
  // `mine` belongs to the list from before the harvest and still has the old stock. The tolerance
  // allows for what is produced in between.
  EXPECT_NEAR(double(harvested->Building.Stock), double(mine->second.Stock - 10), 1);
}

}  // namespace
