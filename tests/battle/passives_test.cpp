/*
 * Gives an army a skill with passive slots and checks what they do to a hit, to anger, to the
 * number of soldiers or to a defeated general. `owner()` writes the slots into the skill tables
 * before it creates the army that uses them. Some tests then raise an event directly with
 * `CheckRunEvent`, which isolates one slot, while others run frames or cause a defeat, so that the
 * battle itself raises the event.
 */
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"
#include "data/tables/skills.h"

namespace {

using Battle::AttackResultType;
using PassiveEvents::CheckRunEvent;

class Passives : public WithBattle {
protected:
  // Creates an army with one passive skill. Each slot of the skill has an event, a condition and an effect.
  Formation& owner(std::vector<std::tuple<int, std::string, std::string>> slots, int times = 0) {
    // The columns count from 1, so the first slot fills `PassiveAction1`, `PassiveCondition1` and
    // `PassiveEffect1`.
    std::string columns;
    for (std::size_t i = 0; i < slots.size(); ++i) {
      const auto& [event, condition, effect] = slots[i];
      columns += fmt::format(", PassiveAction{0} = {1}, PassiveCondition{0} = '{2}', PassiveEffect{0} = '{3}'", i + 1, event,
                             condition, effect);
    }
    // `times` becomes `UseNum`. With 0 there is no limit: the looping passive below works three
    // times. Skill 1 is an ordinary attack without slots.
    giveTable("ConfigSkill", fmt::format(R"(['1'] = {{Id = 1, UseType = 3, RangeType = 200, EffectType = 10, Time = 0.8}},
                                            ['3'] = {{Id = 3, UseType = 0, SkillType = 3, UseNum = {}}})",
                                         times));
    giveTable("ConfigSkillData",
              fmt::format("['1001'] = {{Id = 1001, SkillID = 1}}, ['3001'] = {{Id = 3001, SkillID = 3{}}}", columns));
    auto& made = army(Blue, {0, 0, 0}, 1000, "3001");
    // Setting the state directly puts the army into a running battle without the other steps of a
    // start.
    battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
    return made;
  }
};

TEST_F(Passives, PassivesChangeTheCurrentHit) {
  auto& enemy = army(Yellow, {0, 0, 9}, 500);
  // Every hit starts at 1000. Effect 1301 adds a fixed number, so 50 gives 1050, while 1601 and
  // 2601 count in ten-thousandths, so -5000 takes away half. An expected 1000 means that the
  // condition didn't hold.
  for (const auto& [condition, effect, expected] :
       std::vector<std::tuple<std::string, std::string, int>>{{"0_0", "1601_1000", 1099},  // 1099, not 1100, because of rounding
                                                              {"1_10000", "2601_-5000", 500},
                                                              {"1_0", "1601_1000", 1000},
                                                              {"3001_0", "1301_50", 1000},  // this condition needs a critical hit
                                                              {"6011_0", "1302_1000", 1099},
                                                              {"6012_0", "1301_50", 1000},
                                                              {"5011_9999", "1301_50", 1050},
                                                              {"5012_9999", "1301_50", 1000},
                                                              {"4011_1", "1301_50", 1050},
                                                              {"9001_1", "1301_50", 1000},  // this condition needs another event
                                                              {"0", "1301_50", 1000}}) {
    auto& army = owner({{101, condition, effect}});
    EXPECT_EQ(CheckRunEvent(army, &enemy, PassiveEvents::Attack, {AttackResultType::ResultCommon, 1000}).hurt.hurt, expected)
        << condition << ' ' << effect;
  }
}

TEST_F(Passives, PassivesWorkALimitedNumberOfTimes) {
  auto& twice = owner({{801, "0_0", "1411_100"}}, 2);
  // Four events, but only the first two may add their 100.
  for (int i = 0; i < 4; ++i) CheckRunEvent(twice, nullptr, PassiveEvents::AttackCount);
  EXPECT_EQ(twice.attribute().gAngerCount(), 200);

  // The condition holds on every third attack, here the third and the sixth. `CheckRunEvent`
  // doesn't count attacks, so the loop raises the counter itself.
  auto& third = owner({{801, "9001_3", "1411_100"}});
  for (int hits = 1; hits <= 6; ++hits) {
    ++third.Data.Attack;
    CheckRunEvent(third, nullptr, PassiveEvents::AttackCount);
  }
  EXPECT_EQ(third.attribute().gAngerCount(), 200);

  auto& loops = owner({{804, "9003_1000", "1311_-100"}});
  loops.go<FormationIdle>();
  // 95 frames are a little over three seconds. A loss of 100 every 1000 milliseconds leaves 700 of
  // 1000.
  frames(95);
  EXPECT_EQ(loops.SoldiersNum(), 700);
}

TEST_F(Passives, PassivesRunEachSecondForEverySkill) {
  auto& enemy = army(Yellow, {0, 0, 3}, 100000);
  auto& hero = owner({{802, "0_0", "1311_-10"}});
  // The army now has the same passive twice. In 45 frames, one and a half seconds, each works
  // once, so 20 soldiers are lost and not 10.
  hero.mSolFormatInfo->mSkillList.push_back(SkillInfo::NewSkill(3001));
  battle.gPvxCtr->LockTarget(hero, enemy);
  frames(45);
  EXPECT_EQ(hero.SoldiersNum(), 980);
}

TEST_F(Passives, AKillCountsEvenIfAShieldPreventsIt) {
  const ConfigBuff safe{.Time = -1, .EffectType = 1103, .EffectCycle = -1};
  auto& enemy = army(Yellow, {0, 0, 3}, 5);
  auto& hero = owner({{301, "0_0", "1411_70"}});
  enemy.BuffJudgment(&enemy, safe);
  // A real attack is made here, since the kill must be noticed on the way from the hit to the
  // protected target. The enemy keeps its 5 soldiers, yet the passive for kills adds its 70.
  hero.mTargetObject = enemy;
  hero.mSolFormatInfo->skillCtr->UseDefultSkill();
  frames(30);
  EXPECT_EQ(enemy.SoldiersNum(), 5);
  EXPECT_EQ(hero.attribute().gAngerCount(), 70);
}

TEST_F(Passives, APassiveCanReviveAGeneral) {
  // The first slot answers the defeat and revives with 3000 ten-thousandths of 1000, which
  // rounding turns into 299. The second answers the revival with 70 anger. Both share the two uses
  // of the skill.
  auto& hero = owner({{401, "0_0", "1504_3000"}, {501, "0_0", "1411_70"}}, 2);
  battle.GoBattleIng();
  const auto defeat = [&] { battle.gPvxCtr->DoAttckHP(hero, hero, AttackResultType::ResultCommon, 5000); };
  defeat();
  EXPECT_EQ(hero.SoldiersNum(), 299);
  EXPECT_EQ(doing(hero), FState::Idle);
  EXPECT_EQ(hero.attribute().gAngerCount(), 70);
  defeat();  // the skill works only twice, and has already reacted to the defeat and to the revival
  EXPECT_EQ(doing(hero), FState::Fail);
}

}  // namespace
