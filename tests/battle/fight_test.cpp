/*
 * Lets armies fight on the empty field and checks movement, targets, damage, orders and the end of
 * the battle. Most tests place armies, start the battle and then wait for a state or a number of
 * soldiers. Orders go through the mode in gPvxCtr, through the formation itself or through a
 * simulated tap. Armies with 100000 soldiers are there to survive the whole test, and the default
 * of 1000 keeps the sums simple. Many expectations count frames, with 30 frames to a second.
 */
#include "battle/control/BattleAuxiliary.h"
#include "battle/units/Soldier.h"
#include "battle_fixture.h"

namespace {

class Fight : public WithBattle {};

TEST_F(Fight, TheStrongerArmyTakesTheEnemysCamp) {
  auto& strong = army(Blue, {0, 0, 15}, 2000);
  auto& weak = army(Yellow, {0, 0, -15}, 500);
  frames(10);
  EXPECT_EQ(doing(strong), FState::Birth);  // armies wait until the battle begins
  battle.GoBattleIng();

  ASSERT_TRUE(within(10, [&] { return doing(strong) == FState::Figthing; }));
  EXPECT_EQ(strong.mTargetObject, &weak);
  EXPECT_TRUE(within(60, [&] { return !weak.alive(); }));
  // A beaten army takes a moment to fall, so the side is counted as wiped out only a little later.
  EXPECT_TRUE(within(3, [&] { return battle.GetArmyData(Yellow)->wipedOut(); }));
  EXPECT_TRUE(strong.alive());

  // Only the wall is left now. The army has to walk there first, which is why the limit is so
  // long.
  EXPECT_TRUE(within(60, [&] { return battle.GetEnemyArmyHP() == 0; }));
  EXPECT_TRUE(within(2, [&] { return battle.mVictory; }));
}

TEST_F(Fight, TheSameRandomSeedRepeatsABattle) {
  // Each run sets the seed again, places the same three armies and notes their soldiers every 10
  // frames, 40 times. Clearing the armies at the end gives the second run an empty field.
  const auto course = [this] {
    Util::generator().seed(7);
    std::vector<int> hp;
    Formation* armies[]{&army(Blue, {-3, 0, 5}), &army(Blue, {3, 0, 5}), &army(Yellow, {0, 0, -5}, 1500)};
    // The battle is already running when these armies arrive, so they are sent out of their
    // waiting state by hand.
    for (auto* army : armies) army->go<FormationIdle>();
    for (int i = 0; i < 40; ++i) {
      frames(10);
      for (const auto* army : armies) hp.push_back(army->SoldiersNum());
    }
    for (auto* army : armies) army->clear();
    return hp;
  };
  battle.GoBattleIng();
  // Without walls, no damage to a wall can carry over from the first run or end the battle early.
  battle.gCitadels.mCitadelDatas.clear();
  const auto once = course();
  EXPECT_EQ(once, course());
}

TEST_F(Fight, AHotfixAppliesToARunningBattle) {
  auto& victim = army(Blue, {0, 0, 0}, 100000);
  army(Yellow, {0, 0, -4}, 100000);
  battle.GoBattleIng();
  const int whole = victim.SoldiersNum();
  // Damage must have been done before the hotfix. Otherwise the unchanged number at the end would
  // prove nothing.
  ASSERT_TRUE(within(10, [&] { return victim.SoldiersNum() < whole; }));
  MainManager::Lua().Init();
  // The replacement calls the original function with 0 instead of the damage. Blows still land in
  // the next ten seconds, but they cost no soldiers.
  MainManager::Lua().mLuaEnv->run(R"(
    hotfix("PveMode.DoAttckHP", function(self, from, target, how, hp) original(self, from, target, how, 0) end))");
  const int left = victim.SoldiersNum();
  frames(300);
  EXPECT_EQ(victim.SoldiersNum(), left);
}

TEST_F(Fight, AScriptCanKeepPartsOfABattleUntilTheyAreDestroyed) {
  army(Blue, {0, 0, 0});
  MainManager::Lua().Init();
  auto& lua = *MainManager::Lua().mLuaEnv;
  // The script reaches the same objects on different ways and compares them, so each object must
  // have one identity in Lua. Lists count from 1 there: mSkillList[2] is the second skill, 2001
  // from the fixture. `kept` is global, so the objects stay referenced after this script has
  // ended.
  lua.run(R"(
    local battle = BattleManager.Instance
    local army = battle:GetSlefArmyData()
    local group = army.mAllSoldierMap[1]
    local state = group.soldierFormation
    local mode, skills, skill = battle.gPvxCtr, state.skillCtr, state.mSkillList[2]
    assert(mode.checkTime == 2 and mode.ShowBirthRange, "PveMode's own members")
    assert(group == army.mSoldierGroupList[1] and skill == skills:GetAngerSkillInfo() and skill.ID == 2001)
    local fields = {}
    for name, value in pairs(group) do fields[name] = value end
    assert(fields.ID == group.ID and fields.soldierFormation == state)
    BattleSceneConfig.Instance.MaxDistance = BattleSceneConfig.Instance.MaxDistance + 1
    kept = {army, group, state, mode, skills, skill})");
  // The script's change has arrived in the C++ object.
  EXPECT_EQ(BattleSceneConfig::Instance->MaxDistance, BattleLayout().MaxDistance + 1);
  battle.node().destroy();
  frames(1);
  // All six kept objects must answer with an error that says they are destroyed, instead of
  // reading memory that is gone.
  lua.run(R"(
    for i = 1, 6 do
      local found, why = pcall(function() return kept[i].ID end)
      assert(not found and why:find("destroyed"), why)
    end)");
}

// If the player gives an order, the army stops fighting and obeys.
TEST_F(Fight, AnArmyFollowsOrders) {
  auto& sent = army(Blue, {0, 0, 0}, 100000);
  army(Yellow, {0, 0, -4});
  battle.GoBattleIng();
  ASSERT_TRUE(within(2, [&] { return doing(sent) == FState::Figthing; }));
  sent.MandatoryPos({30, 0, 0});
  // At speed 4 the way of 30 units takes 7.5 seconds. The limit leaves time for turning away from
  // the enemy.
  EXPECT_TRUE(within(15, [&] { return sent.mFlockCenter().x > 28; }));
}

TEST_F(Fight, AfterAVictoryAnArmyWaitsAndThenAttacksTheNearestEnemy) {
  auto& victor = army(Blue, {0, 0, 0}, 100000);
  auto& first = army(Yellow, {0, 0, -3});
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  auto& far = army(Yellow, {0, 0, -18});
  auto& near = army(Yellow, {0, 0, 12});
  battle.gPvxCtr->LockTarget(victor, first);
  frames(2);
  first.attribute().SetCurrentHP(0);
  // After 25 frames the victor is still in its fighting state. It turns to the next enemy within
  // another half second, and chooses the one 12 units away rather than the one at 18.
  frames(25);
  EXPECT_EQ(doing(victor), FState::Figthing);
  EXPECT_TRUE(within(0.5, [&] { return victor.mTargetObject == &near; }));

  battle.gPvxCtr->LockTarget(victor, far);
  battle.gPvxCtr->GoIdle(victor);  // an idle army chooses a new target
  frames(1);
  EXPECT_EQ(victor.mTargetObject, &near);
}

TEST_F(Fight, ArmiesOutOfReachTakeNoDamage) {
  auto& chaser = army(Blue, {0, 0, 0});
  auto& runner = army(Yellow, {0, 0, -3});
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  battle.gPvxCtr->LockTarget(chaser, runner);
  frames(2);
  // The enemy is moved away during the fight. 45 frames are longer than the attack interval of one
  // second, but far too short to walk up to him again.
  runner.mLeader->node().setWorldPosition({0, 0, -19});
  frames(45);
  EXPECT_EQ(doing(chaser), FState::Move);
  EXPECT_EQ(runner.SoldiersNum(), 1000);
}

TEST_F(Fight, ADefeatedArmyIgnoresOrders) {
  auto& doomed = army(Blue, {0, 0, 0});
  auto& enemy = army(Yellow, {0, 0, -3});
  battle.GoBattleIng();
  battle.gPvxCtr->DoAttckHP(enemy, doomed, Battle::AttackResultType::ResultCommon, 5000);
  // The order comes after the defeat. It must not bring the army back into a moving or fighting
  // state.
  battle.gPvxCtr->LockTarget(doomed, enemy);
  EXPECT_EQ(doing(doomed), FState::Fail);
}

TEST_F(Fight, GeneralsKeepADistance) {
  army(Yellow, {0, 0, -10}, 100000);
  // The three armies start in a row behind each other and have the same target, so without a rule
  // they would crowd into one place.
  Formation* own[]{&army(Blue, {0, 0, 5}, 100000), &army(Blue, {0, 0, 8}, 100000), &army(Blue, {0, 0, 11}, 100000)};
  battle.GoBattleIng();
  ASSERT_TRUE(within(20, [&] { return std::ranges::all_of(own, [](auto* army) { return doing(*army) == FState::Figthing; }); }));
  for (const auto* army : own)
    for (const auto* other : own) EXPECT_TRUE(army == other || glm::distance(army->mFlockCenter(), other->mFlockCenter()) > 1.3f);
}

// An army attacks soon after it has reached the enemy, then once per attack interval (here one second).
TEST_F(Fight, AnArmyAttacksInItsInterval) {
  auto& army = this->army(Blue, {0, 0, 0}, 100000);
  this->army(Yellow, {0, 0, -3}, 100000);
  battle.GoBattleIng();
  ASSERT_TRUE(within(2, [&] { return doing(army) == FState::Figthing; }));
  // The frames add up: no blow after 12, one after 18, still one after 42, two after 48. So the
  // blows are about 30 frames apart.
  for (const auto& [further, blows] : {std::pair{12, 0}, {6, 1}, {24, 1}, {6, 2}}) {
    frames(further);
    EXPECT_EQ(army.Data.Attack, blows);
  }
}

// An impatient player taps the same target again and again.
TEST_F(Fight, RepeatedOrdersDontChangeTheAttackInterval) {
  auto& army = this->army(Blue, {0, 0, -17}, 100000);
  auto& enemy = this->army(Yellow, {0, 0, -16}, 100000);
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  // A tap gives its order to this army.
  battle.mSefFormation = army;
  const auto attacks = [&](const auto& order) {
    const int before = army.Data.Attack;
    // 30 orders, 10 frames apart, take ten seconds. At one attack per second this gives 10
    // attacks, if no order restarts or shortens the interval.
    for (int i = 0; i < 30; ++i) order(), frames(10);
    return army.Data.Attack - before;
  };
  battle.gPvxCtr->LockTarget(army, enemy);
  EXPECT_EQ(attacks([&] { BattleAuxiliary::OnTargetRaycast({.node = enemy.mLeader->node()}); }), 10);

  enemy.clear();
  // The wall normally has 10 HP and would fall too early. The army also has to walk to it, so one
  // attack fewer is accepted below.
  battle.GetCitadelDataByCamp(Yellow)->mCurrentHP = 1000;
  const world::RayHit wall{.node = BattleSceneConfig::Instance->enemyBuildList.front()};
  EXPECT_GE(attacks([&] { BattleAuxiliary::OnTargetRaycast(wall); }), 9);
}

TEST_F(Fight, OnlyTheComputerUsesAngerSkillsAutomatically) {
  auto& army = this->army(Blue, {0, 0, 0}, 100000);
  this->army(Yellow, {0, 0, -3}, 100000);
  battle.GoBattleIng();
  auto& state = *army.mSolFormatInfo;
  // Adding 1000 fills the anger up to the maximum set in the fixture. The first two cases don't
  // spend it, so the last one, which does, has to stay last.
  const auto spendsIt = [&](Battle::ControlType led, bool silent) {
    state.mCtrType = led, state.IsSilent = silent;
    army.AddAgner(1000);
    return within(3, [&] { return !army.attribute().IsAngerFull(); });
  };
  EXPECT_FALSE(spendsIt(Battle::ControlType::Player, false));
  EXPECT_FALSE(spendsIt(Battle::ControlType::Bot, true));
  EXPECT_TRUE(spendsIt(Battle::ControlType::Bot, false));
}

TEST_F(Fight, AConfusedArmyStopsUntilTheEffectEnds) {
  auto& army = this->army(Blue, {0, 0, 10}, 100000);
  auto& enemy = this->army(Yellow, {0, 0, -3}, 100000);
  battle.GoBattleIng();
  // The enemy is confused all the time and can't come closer, so only the army's own steps and
  // blows count.
  enemy.mSolFormatInfo->IsConfusionIng = true;
  bool& confused = army.mSolFormatInfo->IsConfusionIng;
  for (const auto busy : {FState::Move, FState::Figthing}) {
    ASSERT_TRUE(within(5, [&] { return doing(army) == busy; }));
    confused = true;
    // One second is enough for the army to stop. The place and the enemy's soldiers are noted only
    // then, and must not change for two more seconds.
    frames(30);
    EXPECT_EQ(doing(army), FState::Idle);
    const auto place = army.mFlockCenter();
    const int left = enemy.SoldiersNum();
    frames(60);
    EXPECT_EQ(army.mFlockCenter(), place);
    EXPECT_EQ(enemy.SoldiersNum(), left);
    confused = false;
  }
}

TEST_F(Fight, ADefeatedGeneralCanReturnWithAllSoldiers) {
  auto& army = this->army(Blue, {0, 0, 15});
  auto& enemy = this->army(Yellow, {0, 0, -15}, 100000);
  battle.GoBattleIng();
  // The army gets some anger first, so that the 0 after its return shows a reset.
  army.AddAgner(500);
  battle.gPvxCtr->DoAttckHP(enemy, army, Battle::AttackResultType::ResultCommon, 5000);
  auto& fallen = *battle.GetArmyData(Blue)->mSoldierGroupList.front();
  ASSERT_TRUE(within(3, [&] { return battle.FightingTroops(Blue).empty(); }));

  // A general who returns goes through the same queue as a new one. The same formation is used
  // again, so `army` stays valid.
  battle.GetArmyData(Blue)->mWaitToWarTemps.push_back(&fallen);
  battle.AddArmyToFieldByType(Blue);
  EXPECT_EQ(army.SoldiersNum(), 1000);
  EXPECT_EQ(army.attribute().getAngerPer(), 0);
  battle.gPvxCtr->GoIdle(army);
  const auto from = army.mFlockCenter();
  frames(32);  // the army needs two frames to find its path
  EXPECT_EQ(doing(army), FState::Move);
  EXPECT_NEAR(glm::distance(army.mFlockCenter(), from), 4, 0.3);  // the army moves at its usual speed
}

TEST_F(Fight, TheNumberOfSoldiersFollowsTheHp) {
  auto& army = this->army(Blue, {0, 0, 0});
  std::vector<Node*> figures;
  // The nine figures stand beside the general, which makes ten at full strength.
  for (int i = 0; i < 9; ++i) figures.push_back(&scene.addChild("soldier"));
  army.JoinTheFight(figures);
  battle.GoBattleIng();
  const auto standing = [&] {
    return std::ranges::count_if(army.mSoldiers, [](const auto& soldier) { return !soldier->IsFrozen(); });
  };
  // Each figure stands for 100 HP, and a started hundred counts as a whole one: 730 gives 8, and 1
  // still gives 1. The last case shows that figures also get up again.
  for (const auto& [hp, expected] : std::vector<std::pair<int, int>>{{730, 8}, {1, 1}, {450, 5}, {1000, 10}}) {
    army.attribute().SetCurrentHP(hp);
    army.CheckHP();
    EXPECT_EQ(standing(), expected) << hp;
  }
}

}  // namespace
