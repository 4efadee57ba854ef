/*
 * Gives buffs to one army, the carrier, and checks what they do to its attributes, soldiers, state
 * and target. Each test describes a buff as a config row, usually starting from lasting(), and
 * passes it to give(), which applies it in the name of an enemy army. Time then passes in frames
 * of 1/30 second until the buff repeats, ends or is removed. The effect is read from the carrier,
 * and carried() tells how many buffs it still holds.
 */
#include <deque>

#include "battle/units/BattleBuffInfo.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"
#include "data/tables/skills.h"

namespace {

class Buffs : public WithBattle {
protected:
  // Members are initialised in the order of their declaration, after the base class. So the battle
  // exists before the armies, and the carrier before the reference to its attributes.
  Formation& carrier = army(Blue, {0, 0, 0});
  Formation& giver = army(Yellow, {0, 0, 30});
  BattleAttribute& numbers = carrier.attribute();

  // Both armies are already on the field when the battle begins.
  Buffs() { battle.GoBattleIng(); }

  // With -1 for Time and EffectCycle, the effect is continuous and stays until the buff is
  // removed. Tests set EffectCycle to 0 for an instant effect, or to a number of seconds for a
  // repeated one. The effect also serves as the Id, so two rows with the same effect count as the
  // same buff.
  static ConfigBuff lasting(int effect, double value, BuffType type = BuffType::Gain) {
    return {.Id = effect,
            .BuffType = int(type),
            .ReplaceRule = 1,
            .Time = -1,
            .EffectType = effect,
            .EffectValue = value,
            .EffectCycle = -1};
  }
  // A deque never moves its elements when it grows at the end, so the rows of earlier buffs stay
  // where they are. A vector would break those references.
  void give(const ConfigBuff& row) { carrier.BuffJudgment(&giver, rows_.emplace_back(row)); }
  // Slots of the list can be null, so its size isn't the number of buffs.
  int carried() const {
    return int(std::ranges::count_if(carrier.mBuffDataList, [](const auto& buff) { return buff != nullptr; }));
  }

private:
  std::deque<ConfigBuff> rows_;  // buffs keep references to their rows
};

TEST_F(Buffs, TheExistingBuffsRuleDecidesWhetherANewOneReplacesIt) {
  const float def = numbers.Def();
  auto row = lasting(1002, 20);
  row.Pile = 3;
  // The first buff gives 20, the second 30. Rule 1 replaces the old buff. Rule 2 does so only if
  // the new priority is at least the old one: 5 replaces 5, but 4 doesn't. Rule 3 piles them up,
  // and both layers count with the new value: 2 * 30 = 60. Rule 4 keeps the old buff even against
  // priority 9.
  for (const auto& [rule, priority, expected] :
       {std::tuple{1, 0, 30.f}, {2, 5, 30.f}, {2, 4, 20.f}, {3, 0, 60.f}, {4, 9, 20.f}}) {
    row.ReplaceRule = rule, row.Priority = 5;
    auto next = row;
    next.EffectValue = 30, next.Priority = priority;
    give(row);
    give(next);
    EXPECT_FLOAT_EQ(numbers.Def() - def, expected) << "rule " << rule;
    for (int i = 0; i < 5; ++i) give(next);
    if (rule == 3) EXPECT_FLOAT_EQ(numbers.Def() - def, 90);  // Pile = 3: the effect (30) counts at most three times
    carrier.RemoveAllBuff();
    EXPECT_FLOAT_EQ(numbers.Def(), def);
  }
}

TEST_F(Buffs, OnlyContinuousAttributeBuffsChangeAttributes) {
  const float pace = numbers.Msp();
  for (const auto& [effect, cycle, faster] : {std::tuple{1006, -1.0, 2.f}, {1006, 1.0, 0.f}, {3001, -1.0, 0.f}}) {
    auto row = lasting(effect, 2);
    row.EffectCycle = cycle;
    give(row);
    EXPECT_FLOAT_EQ(numbers.Msp() - pace, faster) << effect << ' ' << cycle;
    carrier.RemoveAllBuff();
  }
}

TEST_F(Buffs, AnArmyCarriesAtMostTenBuffs) {
  // Twelve different effects are given, so two of them find no room.
  for (int effect = 6001; effect <= 6012; ++effect) give(lasting(effect, 1));
  EXPECT_EQ(carried(), 10);
}

TEST_F(Buffs, SomeBuffsBlockOthers) {
  give(lasting(1101, 0));  // protects from weakening buffs
  give(lasting(2002, 1, BuffType::Weakening));
  EXPECT_EQ(carried(), 1);
  // The protection from weakening buffs doesn't stop a control buff, so this one is the second.
  // The strengthening buff after it is refused, and the number stays 2.
  give(lasting(2102, 0, BuffType::Control));  // blocks strengthening buffs
  give(lasting(1001, 1));
  EXPECT_EQ(carried(), 2);
}

TEST_F(Buffs, ASilencedArmyCanUseSkillsAgainAfterTheBuff) {
  const auto& state = *carrier.mSolFormatInfo;
  auto silence = lasting(2103, 0, BuffType::Control);
  silence.Time = 1;
  give(silence);
  EXPECT_TRUE(state.IsSilent);
  frames(20);
  give(silence);  // a second silence doesn't extend the first
  // 20 + 12 frames are just over one second, so the first silence has ended. If the second had
  // restarted the time, the silence would last until frame 50.
  frames(12);
  EXPECT_FALSE(state.IsSilent);

  give(silence);
  battle.gPvxCtr->DispelBuff(carrier, int(BuffType::Control));
  EXPECT_FALSE(state.IsSilent);
}

TEST_F(Buffs, HealingAndPoisonRepeatInTheirInterval) {
  auto poison = lasting(4001, 0.1, BuffType::Weakening);
  // The poison works at once and then after 1, 2 and 3 seconds, before it ends at 3.5. Each time
  // it takes a tenth of the full 1000 soldiers, not of those left: 1000 - 4 * 100 = 600.
  poison.EffectCycle = 1, poison.Time = 3.5;
  give(poison);
  EXPECT_EQ(carrier.SoldiersNum(), 900);
  frames(150);
  EXPECT_EQ(carrier.SoldiersNum(), 600);
  EXPECT_EQ(carried(), 0);

  auto cure = lasting(3001, 0.2);
  cure.EffectCycle = 0;  // heals immediately
  give(cure);
  EXPECT_EQ(carrier.SoldiersNum(), 800);
  EXPECT_EQ(carried(), 0);
}

TEST_F(Buffs, AnArmyCantBeHealedDuringTheBuffThatForbidsIt) {
  battle.gPvxCtr->DoAttckHP(giver, carrier, Battle::AttackResultType::ResultCommon, 500);
  auto ban = lasting(2101, 0, BuffType::Control), cure = lasting(3001, 0.2);
  ban.Time = 1, cure.EffectCycle = 0;
  give(ban);
  give(cure);
  EXPECT_EQ(carrier.SoldiersNum(), 500);
  // The ban lasts 30 frames. After it the same cure works: 500 + 0.2 * 1000 = 700.
  frames(35);
  give(cure);
  EXPECT_EQ(carrier.SoldiersNum(), 700);
}

TEST_F(Buffs, AnAmbushSavesAnArmyOnce) {
  auto ambush = lasting(1104, 0);
  ambush.EffectCycle = 0, ambush.EffectTrigger = 1;
  give(ambush);
  const auto defeat = [&] { battle.gPvxCtr->DoAttckHP(giver, carrier, Battle::AttackResultType::ResultCommon, 5000); };
  // The blow of 5000 is more than the army has. The ambush brings it back with half of its 1000
  // soldiers and is then used up, so the second blow is final.
  defeat();
  EXPECT_EQ(carrier.SoldiersNum(), 500);
  EXPECT_TRUE(within(1, [&] { return doing(carrier) != FState::Failing; }));  // the army continues to fight
  EXPECT_NE(doing(carrier), FState::Fail);
  defeat();
  EXPECT_EQ(doing(carrier), FState::Fail);
}

TEST_F(Buffs, InstantBuffsHaveNoLastingEffect) {
  const float def = numbers.Def();
  auto row = lasting(1002, 20);
  row.EffectCycle = 0;
  give(row);
  EXPECT_EQ(carried(), 0);
  EXPECT_FLOAT_EQ(numbers.Def(), def);
}

TEST_F(Buffs, ATauntWaitsForTheCurrentSkillAndWorksOnce) {
  auto& near = army(Yellow, {0, 0, 3}, 100000);
  const auto& skills = *carrier.mSolFormatInfo->skillCtr;
  auto taunt = lasting(2107, 0, BuffType::Control);
  // The first taunt repeats and lasts 3 seconds, so the army still carries it after it has worked.
  // The second is instant and leaves nothing behind.
  for (const auto& [cycle, time] : {std::pair(0.2, 3.), {0., 0.}}) {
    battle.gPvxCtr->LockTarget(carrier, near);
    // The taunt has to arrive in the middle of a skill. Otherwise the target could change at once,
    // and the wait wouldn't be visible.
    ASSERT_TRUE(within(2, [&] { return skills.IsSkilling(); }));
    taunt.EffectCycle = cycle, taunt.Time = time;
    give(taunt);
    frames(2);
    EXPECT_EQ(carrier.mTargetObject, &near);
    EXPECT_TRUE(within(2, [&] { return carrier.mTargetObject == &giver; })) << cycle;
    EXPECT_EQ(carried(), cycle > 0);
    battle.gPvxCtr->LockTarget(carrier, near);
    // 15 frames are half a second, more than two cycles of 0.2 seconds. The taunt is still there,
    // but it doesn't pull the army away again.
    frames(15);
    EXPECT_EQ(carrier.mTargetObject, &near);
    carrier.RemoveAllBuff();
  }
}

TEST_F(Buffs, BuffsOfASideEndForAllItsArmies) {
  auto& other = army(Blue, {3, 0, 0});
  auto row = lasting(1002, 50);
  row.Id = GlobalBuff::Inspire, row.Time = 2;
  const float def = numbers.Def();
  battle.BuffCtr.AutoInspireBuff(row);
  EXPECT_TRUE(battle.BuffCtr.IsActInspire());
  EXPECT_FLOAT_EQ(other.attribute().Def(), def + 50);
  // The buff lasts 60 frames, so it must still work after 58.
  frames(58);
  EXPECT_TRUE(battle.BuffCtr.IsActInspire());
  frames(20);  // expired buffs that affect a whole side are removed every half second
  EXPECT_FALSE(battle.BuffCtr.IsActInspire());
  EXPECT_FLOAT_EQ(numbers.Def(), def);
}

}  // namespace
