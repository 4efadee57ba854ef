// Compares battles in which the player only watches with battles in which he gives good orders.
#include <algorithm>

#include "app/GameSceneManager.h"
#include "app/random.h"
#include "app_fixture.h"
#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/WarriorHelper.h"
#include "data/tables/skills.h"
#include "data/tables/warrior_combat.h"
#include "data/tables/warriors.h"
#include "resources/LuaScriptManager.h"

namespace {

using namespace Battle;

// fight() fills one Result for each battle. PrintsFigures also uses one as a running total, where
// the soldier counts are sums over the runs and the two durations become averages.
struct Result {
  bool won = false;
  int soldiersBefore = 0, soldiersAfter = 0;
  float seconds = 0;             // duration of the battle
  // 0 also stands for "not yet": fight() writes the time only while this is still 0, so later
  // frames with full anger don't replace the first one.
  float firstSkill = 0;          // seconds until a general can first use his skill
  float withoutEnemyArmies = 0;  // seconds in which the enemy's side has no armies on the field
};

class Steering : public WithApp {
protected:
  // Watches and Leads both run with the automatic battle switched off. They differ only in that
  // fight() calls lead() for the latter.
  enum class Player { Watches, Automatic, Leads };

  Steering() {
    MainManager::Lua().Init();
    AppMain::Instance();
  }

  // Creates a general with typical attributes for `level`.
  static CLS_WarriorInfo general(std::int64_t id, int row, int level) {
    auto made = WarriorHelper::GenerateWarriorInfo(row).value();
    const auto& own = *ConfigUtil::mConfigWarriorData[row];
    made.Id = id;
    // At level 20 this gives 220 + 75 * 20 = 1720.
    made.CombatPower = 220 + 75 * level;
    const auto& fights = *warriorCombat()[row];
    using enum EPassiveType;
    const auto skilled = float(40 + 12 * level);
    // Replaces the whole property list instead of merging into it, so the generated values don't
    // matter. At level 20 a general gets 200 + 80 * 20 = 1800 troops and 40 + 12 * 20 = 280 for
    // attack, defence and strategy.
    made.CombatProperty = {{int(兵力), float(200 + 80 * level)},
                           {int(攻击), skilled},
                           {int(防御), skilled},
                           {int(谋略), skilled},
                           {int(攻速), 1.f},
                           {int(移速), own.Job == 2 ? 7.f : 5.f},
                           {int(出场怒气), float(fights.PowerStart)},
                           {int(怒气恢复), float(fights.PowerRecover)},
                           {int(暴击), 500.f},
                           {int(暴伤), 5000.f},
                           {int(格挡), 500.f},
                           {int(格免), 5000.f},
                           {int(士兵攻击), 10.f},
                           {int(士兵血量), 100.f}};
    return made;
  }

  // Seeds the shared generator before anything else, so that a battle depends on the arguments and
  // not on earlier battles. `generals` can be at most 5, the number of rows below.
  static Result fight(int stage, int level, int generals, Player player, unsigned seed = 7) {
    Util::generator().seed(seed);
    static constexpr std::array rows{3109, 3104, 3106, 3103, 3101};
    BattleInitData::LineUp own;
    for (int i = 0; i < generals; ++i) own[i] = general(11 + i, rows[std::size_t(i)], level);
    BattleManager::EnterBattleScene(BattleType::StoryLevel, {.id = stage, .BattleKey = 42, .ListWarrior = std::move(own)});
    auto& battle = *BattleManager::Instance;
    // Gives the scene up to 1800 frames to reach the fighting state. Soldiers are counted after
    // this wait, because the armies have to exist by then.
    for (int i = 0; i < 1800 && !battle.IsBattleIng(); ++i) frames(1);
    if (player == Player::Automatic) battle.gPvxCtr->Auto.StartAutoBattle();
    else battle.gPvxCtr->Auto.StopAutoBattle();

    Result result;
    // A reference to the battle's own collection, so that the second sum, after the fight, reads
    // its state at that time.
    const auto& armies = battle.GetSlefArmyData()->mAllSoldierMap;
    for (const auto& group : armies) result.soldiersBefore += group->soldierFormation.mBattleAttribute.MaxHp();
    constexpr float frame = 1.f / 30;
    // Time is counted in simulated frames of 1/30 s, not by the clock. A battle that isn't decided
    // after 200 s stops here, and mVictory is read as it stands.
    for (; result.seconds < 200 && !battle.mBattleEnd; result.seconds += frame) {
      // Dividing by the frame length recovers the frame number, so orders are given about three
      // times a second, not in each frame.
      if (player == Player::Leads && int(result.seconds / frame) % 10 == 0) lead(battle);
      for (const auto& army : battle.mBlueFightingTroops)
        if (!result.firstSkill && army && army->attribute().IsAngerFull()) result.firstSkill = result.seconds;
      if (battle.mYellowFightingTroops.empty()) result.withoutEnemyArmies += frame;
      frames(1);
    }
    result.won = battle.mVictory;
    for (const auto& group : armies) result.soldiersAfter += group->soldierFormation.mBattleAttribute.CurrentHP();
    return result;
  }

  // Gives orders like a good player. Armies prefer enemies that are near, have lost many soldiers, or have a weaker troop type.
  static void lead(BattleManager& battle) {
    std::vector<Formation*> enemies;
    for (const auto& enemy : battle.mYellowFightingTroops)
      if (enemy && enemy->alive()) enemies.push_back(enemy.get());
    // max_element() below would return the end iterator for an empty list, and it is dereferenced
    // at once.
    if (enemies.empty()) return;
    int fighting = 0;
    // Loops over a copy, so that the iteration stays valid even if an order changes the battle's
    // list.
    for (const auto& ref : std::vector(battle.mBlueFightingTroops)) {
      if (!ref || !ref->alive()) continue;
      auto& army = *ref;
      // With no troop type advantage and the enemy in reach, a full army is worth 1 / 1.5 = 0.67
      // and one at half strength 1 / 1 = 1. Ten units of extra way halve the worth.
      const auto worth = [&](const Formation* enemy) {
        const float way = std::max(glm::distance(enemy->mFlockCenter(), army.mFlockCenter()) - army.mLogic->attackDistance, 0.f);
        return (1 + battle.BuffCtr.GetRestraintNum(army, *enemy)) / (0.5f + enemy->attribute().HpPer()) / (1 + way / 10);
      };
      auto* best = *std::ranges::max_element(enemies, {}, worth);
      auto* now = army.mTargetObject.get();
      // A living target is kept unless another is worth over 30% more, which stops armies from
      // switching back and forth between similar enemies. The null check must come first, because
      // worth() dereferences its argument.
      if (!now || !now->alive() || worth(best) > 1.3f * worth(now)) battle.gPvxCtr->LockTarget(army, *best);
      if (army.CurrentState()->State() != FState::Figthing) continue;
      ++fighting;
      const auto* skill = army.mSolFormatInfo->skillCtr->GetAngerSkillInfo();
      if (!skill || !army.attribute().IsAngerFull() || !skill->IsIdle()) continue;
      // Effect types from 50 on count as healing here. Such a skill is held back until some
      // friendly army has fallen below 75% of its strength.
      const bool heals = skill->mSillConfig->EffectType >= 50;
      const auto hurt = [](const Ref<Formation>& friendly) { return friendly && friendly->attribute().HpPer() < 0.75f; };
      if (!heals || std::ranges::any_of(battle.mBlueFightingTroops, hurt)) battle.gPvxCtr->UseSkill(army, skill->ID);
    }
    if (fighting >= 2 && battle.gInspire.IsCanUse()) battle.gInspire.TryUseBuff(63003001, GlobalBuff::Inspire);
  }
};

// Plays the last station of the story's second chapter, with generals of the level that players usually have there.
TEST_F(Steering, GoodOrdersWinABattleThatWatchingLoses) {
  // Both battles use the default seed 7 and the same generals, so they differ only in the orders.
  const auto watched = fight(210, 20, 5, Player::Watches), led = fight(210, 20, 5, Player::Leads);
  EXPECT_FALSE(watched.won);
  EXPECT_TRUE(led.won);
  EXPECT_GT(led.soldiersAfter, led.soldiersBefore / 4);
  EXPECT_LT(led.firstSkill, 15);
}

// Prints statistics for several stages. Run it with --gtest_also_run_disabled_tests after changing the design tables.
TEST_F(Steering, DISABLED_PrintsFigures) {
  struct Case {
    int stage, level, generals;
  };
  for (const auto& [stage, level, generals] : {Case{101, 1, 2}, {103, 4, 3}, {106, 7, 5}, {110, 11, 5}, {210, 20, 5}})
    for (const auto& [player, name] :
         {std::pair(Player::Watches, "watches"), {Player::Automatic, "automatic"}, {Player::Leads, "leads"}}) {
      constexpr int times = 5;
      Result all;
      int won = 0;
      // Each kind of player gets the same seeds 1 to 5, which makes the printed rows comparable.
      for (unsigned seed = 1; seed <= times; ++seed) {
        const auto result = fight(stage, level, generals, player, seed);
        won += result.won;
        all.soldiersAfter += result.soldiersAfter, all.soldiersBefore += result.soldiersBefore;
        // Dividing each run by `times` yields averages, while the soldiers above are summed and
        // only turned into a percentage when printed.
        all.seconds += result.seconds / times, all.withoutEnemyArmies += result.withoutEnemyArmies / times;
      }
      std::printf("%d %-9s wins %d of %d, keeps %2d%% of his soldiers, in %.0f s, of them %.0f before the camp\n", stage, name,
                  won, times, 100 * all.soldiersAfter / all.soldiersBefore, all.seconds, all.withoutEnemyArmies);
    }
}

}  // namespace
