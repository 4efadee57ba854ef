/*
 * Checks how skills choose their targets, when they start and spend anger, and what their hits do
 * to both sides. The choice of targets is tested by calling FindTarget directly, without running
 * any frames. The other tests put the scene straight into the fight, give the caster a target and
 * start a skill, either through its SkillManager or through the battle's UseSkill. A hit lands
 * only some frames after its skill has started, so these tests let frames pass before they compare
 * soldiers and anger.
 */
#include "data/tables/skills.h"

#include "battle/units/BattleBuffInfo.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillHurtEvent.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"

namespace {

class Skills : public WithBattle {
protected:
  static SkillManager& skills(const Formation& army) { return *army.mSolFormatInfo->skillCtr; }
};

TEST_F(Skills, ASkillsRuleChoosesItsTargets) {
  auto& caster = army(Blue, {0, 0, 0});
  auto& near = army(Blue, {1, 0, 0});
  auto& far = army(Blue, {9, 0, 0});
  auto& aim = army(Yellow, {0, 0, 5});
  auto& wounded = army(Yellow, {0, 0, 3});
  auto& angry = army(Yellow, {0, 0, 15});
  near.attribute().SetCurrentHP(500);
  wounded.attribute().SetCurrentHP(100);
  angry.AddAgner(500);
  caster.mTargetObject = aim;
  angry.mTargetObject = caster;

  using Met = std::vector<Formation*>;
  // The rules from 101 to 112 find armies of the caster's own camp here, those from 200 to 212
  // enemies, and 302 finds all six. The lists are compared in order, so rules with several targets
  // must return them in the order in which the armies entered.
  const std::vector<std::pair<int, Met>> cases{{0, {&caster}},    {101, {&near}},
                                               {102, {&caster}},  {105, {&near}},
                                               {106, {&far}},     {109, {&caster, &near, &far}},
                                               {112, {&caster}},  {200, {&aim}},
                                               {201, {&wounded}}, {202, {&aim}},
                                               {203, {&aim}},     {205, {&angry}},
                                               {206, {&wounded}}, {212, {&angry}},
                                               {301, {&angry}},   {209, {&aim, &wounded, &angry}},
                                               {11, {&aim}},      {302, {&caster, &near, &far, &aim, &wounded, &angry}}};
  for (const auto& [rule, met] : cases) EXPECT_EQ(SkillHurtEvent::FindTarget(caster, rule, 1), met) << rule;
  // The last argument limits the number of targets. There are only three enemies, so a limit of 9
  // gives 3, and a limit of 2 gives 2.
  EXPECT_EQ(SkillHurtEvent::FindTarget(caster, 207, 9).size(), 3u);
  EXPECT_EQ(SkillHurtEvent::FindTarget(caster, 207, 2).size(), 2u);

  angry.attribute().SetCurrentHP(0);  // defeated armies can't be targets
  EXPECT_EQ(SkillHurtEvent::FindTarget(caster, 201, 1), Met{&wounded});
  // Rule 203 chooses the army with the most strengthening buffs. No army has any, so the rule chooses the current target.
  caster.mTargetObject = wounded;
  EXPECT_EQ(SkillHurtEvent::FindTarget(caster, 203, 1), Met{&wounded});

  caster.mTargetObject = nullptr;
  // Without a current target, rule 203 still finds an enemy, but rule 200 has nothing to return.
  // Rule 212 finds none because angry, its target above, is defeated.
  EXPECT_EQ(SkillHurtEvent::FindTarget(caster, 203, 1), Met{&aim});
  for (const int rule : {200, 212}) EXPECT_TRUE(SkillHurtEvent::FindTarget(caster, rule, 1).empty()) << rule;
}

TEST_F(Skills, AnAngerSkillInterruptsANormalAttack) {
  auto& caster = army(Blue, {0, 0, 0}, 100000);
  auto& target = army(Yellow, {0, 0, -4}, 100000);
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  caster.mTargetObject = target;
  auto &blow = *skills(caster).GetDefultSkillInfo(), &roar = *skills(caster).GetAngerSkillInfo();
  caster.AddAgner(1000);

  skills(caster).UseDefultSkill();
  // The second call comes while the first attack is running and must not put another one in the
  // queue.
  skills(caster).UseDefultSkill();
  frames(1);
  EXPECT_TRUE(!blow.IsIdle() && !skills(caster).waiting());
  battle.gPvxCtr->UseSkill(caster, roar.ID);  // interrupts the normal attack, which hasn't done damage yet
  frames(3);
  EXPECT_TRUE(blow.IsIdle() && !roar.IsIdle());
  EXPECT_EQ(caster.attribute().gAngerCount(), 0);
  // The interrupted attack must never land, and the new skill hasn't hit yet, so no soldier is
  // missing. The loss at the end comes from the anger skill.
  EXPECT_EQ(target.SoldiersNum(), 100000);
  EXPECT_TRUE(within(3, [&] { return !skills(caster).IsSkilling(); }));
  EXPECT_LT(target.SoldiersNum(), 100000);
}

TEST_F(Skills, AngerIsKeptIfThereIsNoTarget) {
  auto &caster = army(Blue, {0, 0, 0}), &fallen = army(Yellow, {0, 0, -4});
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  caster.mTargetObject = fallen;
  // The defeated army remains the caster's current target, so the skill must notice by itself that
  // it can't be hit.
  fallen.attribute().SetCurrentHP(0);
  caster.AddAgner(1000);
  const auto cast = [&] {
    battle.gPvxCtr->UseSkill(caster, skills(caster).GetAngerSkillInfo()->ID);
    frames(3);
    return caster.attribute().gAngerCount() == 0;
  };
  EXPECT_FALSE(cast());
  // The caster's target isn't changed here. The skill has to find the new enemy on its own, and
  // the anger kept from the first try pays for it.
  army(Yellow, {0, 0, -6});
  EXPECT_TRUE(cast());
}

TEST_F(Skills, AFallenArmyGainsNoSoldiersByItsLastHit) {
  // This effect gives the attacker soldiers when its normal attack hits.
  giveTable("ConfigSkillData",
            R"(["1001"] = {Id = 1001, SkillID = 1, DataA = 0.3, DataB = 0.7, DataC = 0.4, SkillEffect = "1501_5000"})");
  auto &caster = army(Blue, {0, 0, 0}, 10000), &target = army(Yellow, {0, 0, -4}, 10000);
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  caster.mTargetObject = target;
  skills(caster).UseDefultSkill();
  frames(8);
  // The caster loses all its 10000 soldiers while its attack is on the way. The attack still
  // lands, but what it gains must not raise the fallen army from 0.
  battle.gPvxCtr->DoAttckHP(target, caster, Battle::AttackResultType::ResultCommon, 10000);
  EXPECT_TRUE(within(2, [&] { return target.SoldiersNum() < 10000; }));
  EXPECT_EQ(caster.SoldiersNum(), 0);
}

TEST_F(Skills, BuffsOfTheTargetAbsorbOrReflectDamage) {
  const ConfigBuff shield{.Time = -1, .EffectType = 5001, .EffectValue = 0.5, .EffectCycle = -1, .EffectTrigger = 1};
  const ConfigBuff thorns{
      .Time = -1, .EffectType = 1102, .EffectValue = 50000, .EffectCycle = -1};  // reflects half of the damage
  const ConfigBuff safe{.Time = -1, .EffectType = 1103, .EffectCycle = -1};
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  // Lets a new pair of armies fight for 40 frames and returns the losses of the caster and of the
  // target. Earlier pairs stay on the field, so the target is set explicitly.
  const auto lost = [&](const ConfigBuff* buff) {
    auto &caster = army(Blue, {0, 0, 0}, 10000), &target = army(Yellow, {0, 0, -4}, 10000);
    caster.mTargetObject = target;
    if (buff) target.BuffJudgment(&target, *buff);
    skills(caster).UseDefultSkill();
    frames(40);
    return std::pair(10000 - caster.SoldiersNum(), 10000 - target.SoldiersNum());
  };
  const int whole = lost(nullptr).second;
  // Without real damage, all the pairs below would be (0, 0) and prove nothing.
  ASSERT_GT(whole, 100);
  // If a plain attack costs 1000 soldiers, the shield leaves a loss of 500, while with thorns the
  // target loses 1000 and the caster 500.
  EXPECT_EQ(lost(&shield), std::pair(0, whole / 2));
  EXPECT_EQ(lost(&thorns), std::pair(whole / 2, whole));
  EXPECT_EQ(lost(&safe), std::pair(0, 0));
}

}  // namespace
