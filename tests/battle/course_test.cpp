// Battles as the game enters them, through their scenes, up to the result.
#include "app/GameSceneManager.h"
#include "app/random.h"
#include "app_fixture.h"
#include "battle/control/BattleManager.h"
#include "data/WarriorHelper.h"
#include "resources/LuaScriptManager.h"

namespace {

using namespace Battle;

class Course : public WithApp {
protected:
  Course() {
    MainManager::Lua().Init();
    Util::generator().seed(7);
    AppMain::Instance();
  }

  static CLS_WarriorInfo general(std::int64_t id, int row, float troops) {
    auto made = WarriorHelper::GenerateWarriorInfo(row).value();
    made.Id = id;
    made.CombatPower = 1000;
    using enum EPassiveType;
    const std::initializer_list<std::pair<EPassiveType, float>> attributes{
        {兵力, troops}, {攻击, 100}, {防御, 100},    {谋略, 100},    {攻城, 100},
        {攻速, 1},      {移速, 6},   {怒气恢复, 20}, {士兵攻击, 10}, {士兵血量, 100}};
    for (const auto& [attribute, value] : attributes) made.CombatProperty[int(attribute)] = value;
    return made;
  }

  template <class Happens>
  static bool within(double seconds, Happens happens) {
    for (double passed = 0; passed < seconds && !happens(); passed += 1.0 / 30) frames(1);
    return happens();
  }

  // A stage of the story, until both sides stand and the fight begins.
  static BattleManager* fight(int stage, BattleInitData::LineUp own) {
    BattleManager::EnterBattleScene(BattleType::StoryLevel, {.id = stage, .BattleKey = 42, .ListWarrior = std::move(own)});
    const auto& battle = BattleManager::Instance;
    if (!within(60, [&] { return battle && battle->IsBattleIng(); })) return nullptr;  // its screen begins it
    return battle.get();
  }
};

TEST_F(Course, AStrongArmyTakesTheEnemysCamp) {
  auto* battle = fight(101, {{0, general(11, 3104, 3000)}, {1, general(12, 3102, 3000)}, {2, general(13, 3106, 3000)}});
  ASSERT_TRUE(battle);
  EXPECT_EQ(battle->GetArmyData(BattleCamp::CampYellow)->mSoldierGroupList.size(), 2u);
  ASSERT_TRUE(within(200, [&] { return battle->mBattleEnd; }));
  EXPECT_TRUE(battle->mVictory);
  EXPECT_EQ(battle->GetEnemyArmyHP(), 0);
  EXPECT_GT(battle->TimeCtr.CurrentTime(), 60);
  EXPECT_GT(battle->gFightLog.GetHurtLogMax().hurtOut, 0);
}

TEST_F(Course, AWeakOneFallsAndLoses) {
  auto* battle = fight(110, {{0, general(11, 3109, 50)}});
  ASSERT_TRUE(battle);
  ASSERT_TRUE(within(200, [&] { return battle->mBattleEnd; }));
  EXPECT_FALSE(battle->mVictory);
  EXPECT_EQ(battle->GetArmyData(BattleCamp::CampBlue)->mSoldierDieList.size(), 1u);
}

}  // namespace
