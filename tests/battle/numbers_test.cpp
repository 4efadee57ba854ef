// Tests how buffs change an army's attributes, and how damage and healing are calculated.
#include "battle/control/FormationStrategy.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"

namespace {

using namespace Battle;
using enum BattleAttributeType;
using Change = BattleAttribute::Change;

// The attributes here stand alone, without a formation or a battle event behind them, so each
// expected number follows only from the calls made in the test.
class Numbers : public WithBattle {
protected:
  // The same number goes in as the row's `Army` and as the second argument, so the army starts at
  // full strength. With 1000, healing has nothing to restore until something has been lost.
  static BattleAttribute army(int hp) {
    BattleAttribute numbers;
    ConfigMonster row;
    row.Army = hp;
    numbers.Initialization(row, hp);
    return numbers;
  }
};

TEST_F(Numbers, DamageAndHealingStayWithinAnArmysHp) {
  auto army = Numbers::army(1000);
  army.ReduceHp(700);
  // Only 300 of these 500 can still be lost, because 700 of 1000 are already gone. The consumption
  // must therefore stop at 1000 and not add up to 1200.
  army.ReduceHp(500);
  EXPECT_EQ(army.CurrentHP(), 0);
  EXPECT_EQ(army.SolderConsume(), 1000);
  army.ReduceHp(10);
  EXPECT_EQ(army.SolderConsume(), 1000);

  army = Numbers::army(1000);
  army.ReduceHp(100);
  // `AddHp` returns what it really restored. 100 were missing, so 100 of the 500 count.
  EXPECT_EQ(army.AddHp(500), 100);
  EXPECT_EQ(army.AddHp(-1000), 0);  // a passive skill has reduced the healing by more than there was
  EXPECT_EQ(army.CurrentHP(), 1000);
}

// A buff that changes the HP must not change the damage of a hit. When the buff ends, the army must survive.
TEST_F(Numbers, HpBuffsDontChangeDamageOrKillSoldiers) {
  // The shares give maxima of 1100, 1500 and 700, so both a growing and a shrinking maximum are
  // covered.
  for (const float share : {0.1f, 0.5f, -0.3f}) {
    auto army = Numbers::army(1000);
    army.AddAttribute(HP, Change::Share, share);
    EXPECT_EQ(army.MaxHp(), int(1000 * (1 + share))) << share;
    // `before` is read once, so the loop makes five hits of 100. The assertion inside also stops
    // the test if a hit does no damage, which would otherwise keep the loop running.
    for (const int before = army.CurrentHP(); army.CurrentHP() > before - 500;) {
      const int hp = army.CurrentHP();
      army.ReduceHp(100);
      ASSERT_EQ(army.CurrentHP(), hp - 100) << share;
    }
    // With a single soldier left, taking back a positive share is the hardest case: a proportional
    // cut of 1 could round down to 0 and kill the army without a hit.
    army.ReduceHp(army.CurrentHP() - 1);
    army.AddAttribute(HP, Change::Share, -share);
    EXPECT_GE(army.CurrentHP(), 1) << share;
  }
}

TEST_F(Numbers, ChancesAndSpeedsStayInTheirLimits) {
  // The two rows are the limits that `Crit()` must keep. 12000 is cut to 8000, and the large
  // negative change below ends at 500 instead of under it.
  giveTable("GlobalConfig", R"(["196"] = {Id = 196, Value = "8000"}, ["197"] = {Id = 197, Value = "500"})");
  auto army = Numbers::army(1);
  army.AddAttribute(CRIT, Change::Flat, 12000);
  EXPECT_EQ(army.Crit(), 8000);
  army.AddAttribute(CRITREDUCE, Change::Flat, -30000);
  EXPECT_EQ(army.Crit(), 500);
  // A share of -1 takes away the whole base value. A division by the resulting zero would give
  // infinity or NaN, which `isfinite` rejects.
  army.AddAttribute(ASP, Change::Share, -1);  // an attack speed of zero
  EXPECT_TRUE(std::isfinite(army.Asp()));
  army.AddAttribute(MSP, Change::Flat, -5);
  EXPECT_EQ(army.Msp(), 0);  // the army doesn't walk backwards

  army.setAnger(50);
  // A percentage of a maximum of 0 would also divide by zero. The expected answer is 0, although
  // 50 has just been set.
  EXPECT_EQ(army.getAngerPer(), 0);  // the army's maximum anger is still 0
  army.SetAngerMax(100);
  army.setAnger(150);
  EXPECT_TRUE(army.IsAngerFull());
  army.setAnger(-500);
  EXPECT_EQ(army.gAngerCount(), 0);

  // Chances count in ten-thousandths. Only the two ends can be tested with a single call, since a
  // chance between them may go either way.
  EXPECT_FALSE(BattleAttribute::happens(0));
  EXPECT_TRUE(BattleAttribute::happens(10000));
}

// --- hits

class Formulas : public WithBattle {
protected:
  // Skill n has its data in row n * 1000 + 1, and `use()` relies on that. The skills differ in
  // `EffectType`, which selects the rule for the calculation. The healing rows 4001 and 5001 have
  // a `DataC` of 0.1 instead of 1, and with it they too give 100 for untouched armies.
  Formulas() {
    giveTable("GlobalConfig", "");
    giveTable("ConfigSkill", R"(
      ["1"] = {Id = 1, EffectType = 10}, ["2"] = {Id = 2, EffectType = 20}, ["3"] = {Id = 3, EffectType = 21},
      ["4"] = {Id = 4, EffectType = 60}, ["5"] = {Id = 5, EffectType = 61}, ["6"] = {Id = 6, EffectType = 99})");
    giveTable("ConfigSkillData", R"(
      ["1001"] = {Id = 1001, SkillID = 1, DataB = 1, DataC = 1}, ["2001"] = {Id = 2001, SkillID = 2, DataB = 1, DataC = 1},
      ["3001"] = {Id = 3001, SkillID = 3, DataB = 1, DataC = 1}, ["4001"] = {Id = 4001, SkillID = 4, DataB = 1, DataC = 0.1},
      ["5001"] = {Id = 5001, SkillID = 5, DataB = 1, DataC = 0.1}, ["6001"] = {Id = 6001, SkillID = 6, DataB = 1, DataC = 1})");
  }

  // This only calculates. The tests call it repeatedly for the same two armies and expect the same
  // base, so a result must not be subtracted from the target's troops.
  static HurtInfo use(int skill, Formation& src, Formation& target) {
    return FormationStrategy::GetHurtBySkill(src, *SkillInfo::NewSkill(skill * 1000 + 1), target);
  }
};

TEST_F(Formulas, DamageDependsOnTheTroopsThatItsRuleSelects) {
  auto &own = army(Blue, {0, 0, 5}), &other = army(Yellow, {0, 0, -5});
  EXPECT_EQ(use(1, own, other).hurt, 100);
  // Once the target has lost half its troops, the results tell the rules apart: those that count
  // the attacker's troops still give 100, and those that count the target's give 50.
  other.attribute().ReduceHp(500);
  EXPECT_EQ(use(2, own, other).hurt, 100);
  EXPECT_EQ(use(3, own, other).hurt, 50);
  EXPECT_EQ(use(4, own, other).hurt, 100);
  EXPECT_EQ(use(5, own, other).hurt, 50);
  EXPECT_EQ(use(4, own, other).type, AttackResultType::Treatment);
  // No rule belongs to `EffectType` 99, so the hit must do nothing rather than fall back to
  // another rule.
  EXPECT_EQ(use(6, own, other).hurt, 0);
}

TEST_F(Formulas, BlocksAndCriticalHits) {
  auto &own = army(Blue, {0, 0, 5}), &other = army(Yellow, {0, 0, -5});
  // 10000 makes the block certain, so the test doesn't depend on chance. A remission of 5000 takes
  // away half of the 100.
  other.attribute().AddAttribute(BLOCK, Change::Flat, 10000);
  other.attribute().AddAttribute(BLOCKREMIT, Change::Share, 5000);
  const auto blocked = use(1, own, other);
  EXPECT_EQ(blocked.type, AttackResultType::ResultBlock);
  EXPECT_EQ(blocked.hurt, 50);
  // The block still applies here: 100 is halved to 50, and the critical hit adds 100 percent of
  // that, which gives 100 again. Only the type shows the difference, and it names the critical
  // hit, not the block.
  own.attribute().AddAttribute(CRIT, Change::Flat, 10000);
  own.attribute().AddAttribute(CRITDAMAGE, Change::Share, 10000);
  const auto both = use(1, own, other);
  EXPECT_EQ(both.type, AttackResultType::ResultCrit);
  EXPECT_EQ(both.hurt, 100);
}

// A hit does 100 damage if nothing changes it.
TEST_F(Formulas, DefenceTroopTypesAndBuffsChangeTheDamage) {
  // Each point of defence takes away 0.001 of the damage, and the total reduction ends at 0.75. A
  // defence of 200 leaves 80, while 2000 would take away twice the damage and is held at 25.
  giveTable("GlobalConfig", R"(["187"] = {Id = 187, Value = "0.001"}, ["223"] = {Id = 223, Value = "-0.75"})");
  auto &own = army(Blue, {0, 0, 5}), &other = army(Yellow, {0, 0, -5});
  // The four counters differ, so the damage shows which one was used. Jobs 1, 2 and 3 use the
  // counter with their own number, but job 4 uses `ToJob0Counter` and gives 140. Job 0 gets no
  // bonus in the other cases.
  const ConfigWarrior attacker{.ToJob0Counter = 0.4, .ToJob1Counter = 0.1, .ToJob2Counter = 0.2, .ToJob3Counter = 0.3};
  ConfigWarrior defender;
  // Both generals point to local rows, which must outlive the hits. Changing `defender.Job` in the
  // loop therefore takes effect at once.
  battle.GetArmyData(Blue)->mAllSoldierMap.front()->eneral.mWariorInfo = &attacker;
  battle.GetArmyData(Yellow)->mAllSoldierMap.front()->eneral.mWariorInfo = &defender;
  enum { LessByAttacker = 2001, LessToDefender = 1002 };
  const struct {
    const char* what;
    int damage;
    float defence = 0;
    int troopType = 0, buff = 0;
  } cases[]{{"defence", 80, 200},
            {"more defence than counts", 25, 2000},
            {"infantry", 110, 0, 1},
            {"cavalry", 120, 0, 2},
            {"archers", 130, 0, 3},
            {"siege engines", 140, 0, 4},
            {"a weakened attacker", 60, 0, 0, LessByAttacker},
            {"a protected defender", 60, 0, 0, LessToDefender}};
  for (const auto& each : cases) {
    const ConfigBuff buff{.Time = -1, .EffectType = each.buff, .EffectValue = 0.4, .EffectCycle = -1};
    // The same value of 0.4 works from either side: it lowers what its bearer deals or what its
    // bearer receives, and leaves 60 in both cases.
    auto& bearer = each.buff == LessByAttacker ? own : other;
    if (each.buff) bearer.BuffJudgment(&other, buff);
    other.attribute().AddAttribute(DEF, Change::Flat, each.defence);
    defender.Job = each.troopType;
    EXPECT_NEAR(use(1, own, other).hurt, each.damage, 1) << each.what;
    // The opposite change and the removal of the buffs restore the armies, so no case inherits
    // anything from the one before.
    other.attribute().AddAttribute(DEF, Change::Flat, -each.defence);
    bearer.RemoveAllBuff();
  }
}

TEST_F(Formulas, TheSideWithMorePowerDoesMoreDamage) {
  giveTable("ConfigRepress", R"(["1"] = {Id = 1, Ratio = -5000, Pve = 1}, ["2"] = {Id = 2, Ratio = 1000, Pve = 2})");
  auto &own = army(Blue, {0, 0, 5}), &enemy = army(Yellow, {0, 0, -5});
  own.mSolFormatInfo->mCtrType = Battle::ControlType::Player;
  // The weaker player, with 150 against 200, still does the usual 100. Only an advantage counts:
  // 150 against 100 doubles the damage.
  own.attribute().CombatPower = 150;
  enemy.attribute().CombatPower = 200;
  EXPECT_EQ(use(1, own, enemy).hurt, 100);
  enemy.attribute().CombatPower = 100;
  EXPECT_EQ(use(1, own, enemy).hurt, 200);
}

TEST_F(Formulas, InspirationHelpsAttackersAndDefenders) {
  giveTable("GlobalConfig", R"(["229"] = {Id = 229, Value = "2500"})");
  auto &attacker = army(Blue, {0, 0, 5}), &defender = army(Yellow, {0, 0, -5});
  // The buff goes to the user's own side, so the side must be set before `AutoInspireBuff`. 2500
  // ten-thousandths are a quarter: the inspired defender deals 125 and receives 75.
  battle.gBattleInfo.gUserADCampType = ADCampType::Def;
  const ConfigBuff inspire{.Id = GlobalBuff::Inspire, .Time = 10};
  battle.BuffCtr.AutoInspireBuff(inspire);
  EXPECT_NEAR(use(1, defender, attacker).hurt, 125, 1);
  EXPECT_NEAR(use(1, attacker, defender).hurt, 75, 1);
}

}  // namespace
