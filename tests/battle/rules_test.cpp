// Tests the rules of battles: their end, pauses, automatic play, the damage reported to the server, and the choice of the
// battlefield.
#include "battle/control/battle_kinds.h"
#include "battle/control/battle_scene.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"
#include "handlers/BattleResult.h"
#include "handlers/GameMsgHandler.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "protocol/EProtocolResult.h"

namespace {

using namespace Battle;

class Rules : public WithBattle {
protected:
  // Returns the result that the client reports to the server after a battle of this type.
  template <class Report, class Answer>
  std::optional<Report> reportOf(BattleType type) {
    GameMsgHandler::Init();
    MainManager::Reconnet().OnEnterGame();
    kindOf(type).report(battle, true);

    // Stays empty if the listener sees no refusal of a request of this type. The callers then fail
    // at value(), which throws.
    std::optional<Report> report;
    Scope scope;
    // The request is read while its refusal is handled, because the client still knows it as the
    // current one then.
    MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<Refused>(), [&](const Message&) {
      if (const auto result = currentRequest<Report>()) report = *result;
    });
    const MessageHeader refusal{.Result = EProtocolResult::失败};
    for (int refused = 0; refused < 2; ++refused)  // twice, because the client sends a refused battle result once more
      NetWrapper::ExcuteMessage(Codec<Answer>::encode({}, refusal).body());
    NetWrapper::KeepAliveHandlersClear();
    return report;
  }
};

// The player has more soldiers than the enemy, but that only matters in battles between players.
TEST_F(Rules, IfTimeRunsOutBeforeTheCampFallsThePlayerLoses) {
  // The armies stand 120 apart, too far to meet within this one second, so that only the clock can
  // end the battle.
  battle.TimeCtr.Init(1);
  auto &own = army(Blue, {0, 0, 60}, 100000), &enemy = army(Yellow, {0, 0, -60}, 10);
  battle.GoBattleIng();
  ASSERT_TRUE(within(3, [&] { return battle.mBattleEnd; }));
  EXPECT_FALSE(battle.mVictory);
  EXPECT_TRUE(own.alive() && enemy.alive());
  EXPECT_EQ(battle.TimeCtr.CurrentTime(), 0);
}

TEST_F(Rules, GivingUpAfterAVictoryStillWins) {
  army(Blue, {0, 0, 60});
  battle.GoBattleIng();
  // The camp has 10 HP, so it falls. The scene then reaches End before mBattleEnd is set, and
  // giving up in between must not turn the victory into a defeat.
  battle.GetCitadelDataByCamp(Yellow)->ReduceHP(10);
  ASSERT_TRUE(within(1, [&] { return battle.gBattleSceneState == BattleSceneState::End; }));
  EXPECT_FALSE(battle.mBattleEnd);
  battle.EndBattle(false);
  EXPECT_TRUE(battle.mVictory);
}

TEST_F(Rules, ABattleThatEndsBeforeTheFightDoesNotStart) {
  battle.gBattleSceneState = BattleSceneState::Enter;
  battle.EndBattle(false, false);
  // The scene is already in the state End, and this call must not lead it back into the fight.
  battle.GoBattleIng();
  EXPECT_EQ(battle.gBattleSceneState, BattleSceneState::End);
}

TEST_F(Rules, APausedBattleStandsStill) {
  army(Blue, {0, 0, 10});
  army(Yellow, {0, 0, -10});
  battle.GoBattleIng();
  frames(10);
  const float left = battle.TimeCtr.CurrentTime();
  battle.TimeCtr.PauseBattle();
  frames(30);
  // The clock counts down. The comparison is exact, because not even a part of a frame may pass
  // during the pause.
  EXPECT_EQ(battle.TimeCtr.CurrentTime(), left);
  battle.TimeCtr.ContinueBatle();
  frames(2);
  EXPECT_LT(battle.TimeCtr.CurrentTime(), left);
}

TEST_F(Rules, AutomaticPlayCastsOneSkillPerSecond) {
  auto &first = army(Blue, {0, 0, 0}, 100000), &second = army(Blue, {6, 0, 0}, 100000);
  army(Yellow, {3, 0, -5}, 100000);
  battle.GoBattleIng();
  ASSERT_TRUE(within(10, [&] { return doing(first) == FState::Figthing && doing(second) == FState::Figthing; }));
  const auto used = [](const Formation& army) { return army.attribute().gAngerCount() < 900; };
  for (auto* army : {&first, &second}) army->AddAgner(1000);
  battle.gPvxCtr->Auto.StartAutoBattle();
  ASSERT_TRUE(within(2, [&] { return used(first) || used(second); }));
  // The wait above stops at the first cast, so this checks the moment at which the second army
  // must still hold its skill back, although its anger is full too.
  EXPECT_TRUE(used(first) && !used(second));
  EXPECT_TRUE(within(3, [&] { return used(second); }));
}

TEST_F(Rules, ReportedDamageDoesntExceedTheBosssHp) {
  // The camp has only 10 HP, so 5 of these 15 must not be reported.
  battle.GetCitadelDataByCamp(Yellow)->ReduceHP(15);
  const auto report = reportOf<C2G_MansionBoss_Balance, G2C_MansionBoss_Balance>(BattleType::CityBoss);
  EXPECT_EQ(report.value().HurtHp, 10);
}

TEST_F(Rules, SiegesReportTheSoldiersThatWereLost) {
  auto &own = army(Blue, {0, 0, 0}), &enemy = army(Yellow, {0, 0, 30});
  battle.GoBattleIng();
  // The first army is the attacker, the second one loses the soldiers.
  battle.gPvxCtr->DoAttckHP(enemy, own, AttackResultType::ResultCommon, 300);
  const auto report = reportOf<C2G_Strategy_AttackWallBalance, G2C_Strategy_AttackWallBalance>(BattleType::CityToWall);
  ASSERT_EQ(report.value().DictExpendHp.size(), 1u);
  EXPECT_EQ(report->DictExpendHp.begin()->second, 300);
}

TEST_F(Rules, BattlefieldsAreChosenByTheirWeights) {
  EXPECT_EQ(getSceneName("battle_field@2"), "battle_field@2");
  int passes = 0;
  for (int i = 0; i < 1000; ++i) passes += getSceneName("battle_field@1|battle_pass@3") == "battle_pass";
  // Weights of 1 and 3 give battle_pass three quarters of 1000 choices. The standard deviation is
  // about 14, so a margin of 60 hardly ever fails by chance.
  EXPECT_NEAR(passes, 750, 60);
  EXPECT_EQ(getSceneName("battle_field@0|battle_pass"), "battle_pass");
}

TEST_F(Rules, BothPlayersOfAMatchGetTheSameBattlefield) {
  int passes = 0;
  // The match number takes the place of chance. Negative numbers must work too, and consecutive
  // ones must still follow the weights.
  for (int match = -500; match < 500; ++match) {
    const auto scene = getSceneName("battle_field@1|battle_pass@3", match);
    EXPECT_EQ(getSceneName("battle_field@1|battle_pass@3", match), scene);
    passes += scene == "battle_pass";
  }
  EXPECT_NEAR(passes, 750, 60);
}

}  // namespace
