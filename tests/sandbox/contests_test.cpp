// Tests a battle between players of two clans in the contest for a county city. Also tests the battle reports of the arena.
#include "../sandbox/tables.h"
#include "data/rank_rows.h"
#include "data/tables/levels.h"
#include "protocol/battle/Arena.h"
#include "protocol/battle/Pve.h"
#include "protocol/core/Debug.h"
#include "protocol/economy/Warrior.h"
#include "protocol/world/Metro.h"
#include "test_clients.h"

namespace {

using Contests = WithTestClients;

TEST_F(Contests, OnlyTheFirstReportOfABattleScores) {
  constexpr std::int32_t city = 201, joinClan = 900;
  std::unique_ptr<TestClient> lords[2];
  std::int32_t codes[2];
  for (int i = 0; i < 2; ++i) {
    const std::string name = i == 0 ? "赵云" : "马超";
    // The name is new to the servers, so the login is expected to answer that there is no player
    // yet. Only then is the character created.
    auto& lord = *(lords[i] = enter(logIn(name), EProtocolResult::无玩家数据请创建角色));
    lord.ask<G2C_Login_PlayerCreate>(C2G_Login_PlayerCreate{name, 0, i + 1});
    lord.ask<G2C_Debug_Cmd>(C2G_Debug_Cmd{joinClan});
    const auto general = lord.ask<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).body.ListWarrior.at(0).Id;
    lord.ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{int(ETeamType::城战系统), {{0, general}}}});
    // Each player gets a battle code of his own and later reports the shared battle with it.
    codes[i] = std::int32_t(lord.ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{int(ETeamType::城战系统)}).body.BattleCode);
  }
  const auto scoreOf = [&](int i) { return lords[i]->ask<G2C_Metro_TopScore>(C2G_Metro_TopScore{city}).body.ScoreMy.Score; };
  // Scores are compared with those from before the battle, so the test doesn't require that they
  // start at 0.
  const std::int64_t before[]{scoreOf(0), scoreOf(1)};
  // Both requests must be out before either notice is awaited, because a match needs two waiting
  // players.
  for (const auto& lord : lords) lord->send(C2G_Metro_Matching{city});
  for (const auto& lord : lords) EXPECT_EQ(lord->await<G2C_Metro_NotifyMatchingMetro>().body.BattleInfo.CityUid, city);

  lords[0]->send(C2G_Metro_AttackPlayerBalance{codes[0], true});
  // A single report informs both players, and each receives the results of both sides.
  for (const auto& lord : lords) EXPECT_EQ(lord->await<G2C_Metro_AttackPlayerBalance>().body.DictBattleResult.size(), 2u);
  const auto late = lords[1]->ask<G2C_Metro_AttackPlayerBalance>(C2G_Metro_AttackPlayerBalance{codes[1], true});
  EXPECT_EQ(late.header.Result, EProtocolResult::成功);  // both players report the result; the second report brings no points
  // Both players claim victory, but the first report stands: its sender gains 40 points and his
  // opponent 10. If the late claim counted as well, these differences would be larger.
  EXPECT_EQ(scoreOf(0) - before[0], 40);
  EXPECT_EQ(scoreOf(1) - before[1], 10);
}

TEST_F(Contests, TheReportOfADefeatInTheArenaShowsThePlayersOwnRankAndNamesTheOpponent) {
  constexpr int arena = int(ETeamType::竞技场进攻), defeat = 0;
  const auto lord = begin("赵云");
  const auto general = lord->ask<G2C_Warrior_WarriorList>(C2G_Warrior_WarriorList{}).body.ListWarrior.at(0).Id;
  lord->ask<G2C_Pve_ArmyChange>(C2G_Pve_ArmyChange{{arena, {{0, general}}}});
  const auto key = lord->ask<G2C_Pve_GoBattle>(C2G_Pve_GoBattle{arena}).body.BattleCode;
  const auto arenaBefore = lord->ask<G2C_Arena_Info>(C2G_Arena_Info{}).body;
  EXPECT_EQ(arenaBefore.Rank, 0) << "unranked before the first fight";
  // The offer is kept from before the fight, because its rank is needed afterwards to find the
  // opponent's name.
  const auto offered = arenaBefore.ArenaMatchPlayers.at(0);
  ASSERT_EQ(offered.Name, "") << "a computer opponent";
  lord->ask<G2C_ArenaMatch_Battle>(C2G_ArenaMatch_Battle{0});
  lord->ask<G2C_ArenaMatch_Balance>(C2G_ArenaMatch_Balance{key, defeat});
  const auto reports = lord->ask<G2C_ArenaBattleReport>(C2G_ArenaBattleReport{}).body.ArenaBattleReportList;
  ASSERT_EQ(reports.size(), 1u);
  EXPECT_GT(reports[0].CurRank, 0);
  // The defeat has turned rank 0 into a real one, and the report must agree with what the arena
  // itself now shows.
  EXPECT_EQ(reports[0].CurRank, lord->ask<G2C_Arena_Info>(C2G_Arena_Info{}).body.Rank);
  // The offer of a computer opponent carries no name. The expected one comes from the table row
  // for the rank at which he was offered.
  EXPECT_EQ(reports[0].MatchPlayerName, rowOfRank(table<ConfigArenaKeeper>(), offered.Rank)->Name);
}

}  // namespace
