#pragma once
// A battle without a look: entered as the game enters it, its scene loaded, both sides on the field. Chances are seeded, so
// that each run sees the same fight.
#include "app/GameSceneManager.h"
#include "app/random.h"
#include "app_fixture.h"
#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "data/ConfigUtil.h"
#include "data/WarriorHelper.h"
#include "data/tables/battles.h"
#include "resources/LuaScriptManager.h"

class WithBattle : public WithApp {
protected:
  WithBattle() {
    MainManager::Lua().Init();
    Util::generator().seed(7);
    AppMain::Instance();
  }
  ~WithBattle() override {
    if (BattleManager::Instance) BattleManager::Instance->Clear();
  }

  static CLS_WarriorInfo general(std::int64_t id, int row, int troops = 600) {
    auto made = WarriorHelper::GenerateWarriorInfo(row).value_or(CLS_WarriorInfo{});
    made.Id = id;
    made.CombatPower = 1000;
    using enum EPassiveType;
    for (const auto& [attribute, value] : std::initializer_list<std::pair<EPassiveType, float>>{
             {兵力, float(troops)}, {攻击, 100}, {防御, 100}, {谋略, 100}, {攻城, 100}, {攻速, 1}, {移速, 6}, {怒气恢复, 20}, {士兵攻击, 10}, {士兵血量, 100}})
      made.CombatProperty[int(attribute)] = value;
    return made;
  }

  // Against a stage of the story, until both sides stand.
  static BattleManager& enterStory(int stage, BattleInitData::LineUp own) {
    BattleManager::EnterBattleScene(Battle::BattleType::StoryLevel, {.id = stage, .BattleKey = 42, .ListWarrior = std::move(own)});
    until([] { return BattleManager::Instance && BattleManager::Instance->gBattleSceneState == Battle::BattleSceneState::Enter; });
    bool ready = false;
    MessageDispatcher::AddListener(BattleManager::Instance->scope(), "UI_BattleField_OnReadyFinished", [&](const Message&) { ready = true; });
    BattleManager::Instance->AutoCreateAllCamp();
    until([&] { return ready; });
    return *BattleManager::Instance;
  }

  template <class Test>
  static void until(Test test, int most = 20000) {
    for (int i = 0; i < most && !test(); ++i) frames(1);
    ASSERT_TRUE(test());
  }
};
