#include "protocol/core/Info.h"
#include "protocol/economy/BuildingPlayer.h"
#include "test_clients.h"

namespace {

using BuildingsTest = WithTestClients;

TEST_F(BuildingsTest, AnUpgradesCostReachesTheClientBeforeTheAnswer) {
  const auto game = begin("赵云");
  const auto before = game->ask<G2C_Info_GetAll>(C2G_Info_GetAll{}).body.InfoBase;
  const auto all = game->ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}).body.DictBuilding;
  ASSERT_FALSE(all.empty());
  const auto& farm = all.begin()->second;

  game->send(C2G_BuildingPlayer_Build{.Id = farm.Id});
  const auto after = game->await<G2C_Info_PushAll>().body.InfoBase;
  EXPECT_EQ(after.Silver, before.Silver - farm.CostGold);
  EXPECT_EQ(after.Wood, before.Wood - farm.CostWood);
  EXPECT_TRUE(game->await<G2C_BuildingPlayer_Build>().body.Building.IsInBuilding);

  EXPECT_NE(game->ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{.Id = farm.Id}).header.Result, EProtocolResult::成功);
}

TEST_F(BuildingsTest, InstantUpgradesNeedNoFreeBuilder) {
  const auto game = begin("马超");
  auto result = EProtocolResult::成功;
  std::int32_t refused = 0;
  for (const auto& [place, building] : game->ask<G2C_BuildingPlayer_List>(C2G_BuildingPlayer_List{}).body.DictBuilding) {
    if (result == EProtocolResult::建筑升级队列已满) break;
    result = game->ask<G2C_BuildingPlayer_Build>(C2G_BuildingPlayer_Build{.Id = refused = place}).header.Result;
  }
  ASSERT_EQ(result, EProtocolResult::建筑升级队列已满);

  game->send(C2G_BuildingPlayer_Build{.Id = refused}, {.Shuttle = "1"});
  const auto begun = game->await<G2C_BuildingPlayer_Build>();
  ASSERT_EQ(begun.header.Result, EProtocolResult::成功);
  const auto done = game->ask<G2C_BuildingPlayer_SpeedupComplete>(C2G_BuildingPlayer_SpeedupComplete{.Id = refused});
  EXPECT_EQ(done.body.Building.Level, begun.body.Building.Level + 1);
}

}  // namespace
