#include "battle_fixture.h"

namespace {

class Fight : public WithBattle {};

TEST_F(Fight, ArmiesWaitForTheBattleThenMeet) {
  auto& blue = army(Blue, {0, 0, 15});
  auto& yellow = army(Yellow, {0, 0, -15});
  frames(10);
  EXPECT_EQ(doing(blue), FState::Birth);
  battle.GoBattleIng();
  ASSERT_TRUE(within(10, [&] { return doing(blue) == FState::Figthing && doing(yellow) == FState::Figthing; }));
  EXPECT_EQ(blue.mTargetObject, &yellow);
}

TEST_F(Fight, WithoutAnEnemyTheCampIsTakenAndTheBattleWon) {
  army(Blue, {0, 0, 0});
  battle.GoBattleIng();
  EXPECT_TRUE(within(60, [&] { return battle.mVictory; }));
  EXPECT_EQ(battle.GetEnemyArmyHP(), 0);
}

}  // namespace
