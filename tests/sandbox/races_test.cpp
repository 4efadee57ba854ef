// The race of the drill ground follows its ladder.
#include "../sandbox/drill_hall.h"
#include "../sandbox/neighbours.h"
#include "guest.h"
#include "protocol/activity/AcitvityRank.h"

namespace {

using Races = WithWorld;

TEST_F(Races, OnTheDrillGroundGoByItsLadder) {
  constexpr std::int32_t drillGround = 103;
  Guest lord{world};
  const auto race = [&] { return lord.ask<G2C_AcitvityRank_List>(C2G_AcitvityRank_List{})->DictAcitvity.at(drillGround); };
  const auto rankThere = [&] { return lord.ask<G2C_Theater_Info>(C2G_Theater_Info{})->TheaterInfo.LadderRank; };
  EXPECT_EQ(race().MyRank, 0);
  for (int victories = 1; victories <= 3; ++victories) {
    drillHall::fought(*lord.player, *neighbours(world).back(), ETheaterType::天梯, true);
    EXPECT_GT(rankThere(), 0);
    EXPECT_EQ(race().MyRank, rankThere());
    EXPECT_EQ(race().TaskScale, victories);
  }
}

}  // namespace
