// Tests the rank races: weekly events in which players compete for ranks.
#include "../sandbox/drill_hall.h"
#include "../sandbox/simulated_players.h"
#include "direct_client.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/social/Top.h"

namespace {

using Races = WithWorld;

// Nobody has a rank in the race before the first battle, so it starts at 0. After each victory the
// race must show the same rank as the theater, which proves that both read one ladder.
TEST_F(Races, TheDrillGroundsRaceUsesItsLadder) {
  constexpr std::int32_t drillGround = 103;
  DirectClient lord{world};
  // Asks the server anew on every call, so each check in the loop sees the state after the latest
  // battle.
  const auto race = [&] { return lord.ask<G2C_AcitvityRank_List>(C2G_AcitvityRank_List{})->DictAcitvity.at(drillGround); };
  const auto rankThere = [&] { return lord.ask<G2C_Theater_Info>(C2G_Theater_Info{})->TheaterInfo.LadderRank; };
  EXPECT_EQ(race().MyRank, 0);
  for (int victories = 1; victories <= 3; ++victories) {
    drillHall::recordBattle(*lord.player, *simulatedPlayers(world).back(), ETheaterType::天梯, true);
    EXPECT_GT(rankThere(), 0);
    EXPECT_EQ(race().MyRank, rankThere());
    // The task counts victories: 1, 2 and 3 after the three passes.
    EXPECT_EQ(race().TaskScale, victories);
  }
}

TEST_F(Races, RacesAndRankingsAgree) {
  DirectClient lord{world};
  lord.player->gain({.Type = EAwardType::武将, .ConfigId = 3102, .Count = 1});
  lord.player->gain({.Type = EAwardType::装备, .ConfigId = 21102, .Count = 1});
  constexpr std::int32_t weapons = 104;
  constexpr std::pair<std::int32_t, ETopType> races[]{
      {101, ETopType::玩家战力}, {102, ETopType::武将战力}, {weapons, ETopType::装备武将武器}};
  for (const auto& [race, ranking] : races) {
    const auto list = lord.ask<G2C_Top_Toplist>(C2G_Top_Toplist{ranking})->ListTopData;
    const auto own = std::ranges::find(list, lord.player->id(), &CLS_TopData::Puid);
    // Must stop the test here, because a position computed from the end of the list would look
    // like a real rank.
    ASSERT_NE(own, list.end());
    // Ranks start at 1 but positions at 0, so the first entry of the list has rank 1.
    EXPECT_EQ(lord.ask<G2C_AcitvityRank_List>(C2G_AcitvityRank_List{})->DictAcitvity.at(race).MyRank, own - list.begin() + 1);
  }
  EXPECT_EQ(lord.ask<G2C_AcitvityRank_List>(C2G_AcitvityRank_List{})->DictAcitvity.at(weapons).TaskScale,
            lord.player->equips.front().Score)
      << "the task is about the score on the weapon's card";
}

TEST_F(Races, RacesRestartEachWeek) {
  DirectClient lord{world};
  constexpr std::int32_t lords = 101;
  lord.player->gain({.Type = EAwardType::元宝, .Count = 10'000});
  const auto race = [&] { return lord.ask<G2C_AcitvityRank_List>(C2G_AcitvityRank_List{})->DictAcitvity.at(lords); };
  const auto claims = [&] { return lord.ask<G2C_AcitvityRank_TaskAwardGet>(C2G_AcitvityRank_TaskAwardGet{lords}).has_value(); };
  // Buys an offer that each player can buy once in each race.
  const auto buys = [&] { return lord.ask<G2C_AcitvityRank_Buy>(C2G_AcitvityRank_Buy{lords, 2}).has_value(); };
  for (int week = 1; week <= 2; ++week) {
    // Read again in each week, because the restarted race has a later end.
    const auto end = race().TimeEnd;
    // The purchase is tried only if the claim succeeded, so both must work once per race.
    EXPECT_TRUE(claims() && buys()) << "in week " << week;
    // The division drops the started minute. With 100.5 minutes left this waits 99, which leaves
    // 1.5, so the race is still running and the wait of 2 below is sure to pass its end.
    lord.wait((end - DateTime::Now()).Ticks / ticksPerMinute - 1);
    EXPECT_FALSE(claims() || buys()) << "in week " << week;
    EXPECT_TRUE(race().TaskGet);
    lord.wait(2);
    EXPECT_FALSE(race().TaskGet);
    EXPECT_EQ(race().BuyCount2, 0);
  }
}

}  // namespace
