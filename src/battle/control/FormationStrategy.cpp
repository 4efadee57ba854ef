/*
 * Calculates what a skill does to its target, from the attributes and buffs of the armies and from
 * config tables. GetHurtBySkill() reads the effect type and passes the work to one formula for
 * damage to armies, one for healing or one for camps. Damage starts as a base value that depends
 * on the number of soldiers, is multiplied by one factor after another, and is limited and cut to
 * an integer at the end. Most bonuses come in 1/10000 and are scaled by `share` where they are
 * used. The result is returned, and applying it is left to the caller.
 */
#include "battle/control/FormationStrategy.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/control/battle_constants.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/format.h"

using namespace Battle;
using battle_constants::number;

// Keep the order of the calculations and the types of the numbers (float or double), because other rounding changes the results.
namespace {

constexpr float share = 0.0001f;  // converts table values, which are in 1/10000

// A lower limit of -1 matters to hurtOf(): there the factor is this value plus 1, so it can fall
// to 0 but not turn the damage negative.
float within(float value, EGlobalId lowest, EGlobalId highest) {
  const float least = number(lowest, -1);
  return value < least ? least : std::min(value, number(highest, 1e9f));
}

// Limits the value while it is still a float, because a float beyond the range of int can't be
// converted. A hit that a fixed reduction has made negative is raised to the lower limit.
int inBounds(float hurt) {
  return cutToInt(std::min(std::max(hurt, number(EGlobalId::最终伤害下限)), number(EGlobalId::最终伤害上限, 2e9f)));
}

// --- conditional bonus of a skill, in 1/10000

// Returns how many times the army has lost 5 % of its soldiers: 3 if it has lost 15 %.
int lostSteps(const Formation& ft) {
  const auto most = float(ft.attribute().MaxHp());
  return most > 0 ? int((most - float(ft.SoldiersNum())) / (most * 0.05f)) : 0;
}

template <class Test>
int countBuffs(const Formation& ft, Test test) {
  return int(std::ranges::count_if(ft.mBuffDataList, [&](const auto& buff) { return buff && test(buff->mBuffData->BuffType); }));
}

// Counts in the whole army of the camp that `sideOf` belongs to, not just in that formation.
template <class Test>
int countGenerals(const Formation& sideOf, Test test) {
  return int(std::ranges::count_if(battle().GetArmyData(sideOf.camp())->mSoldierGroupList,
                                   [&](const GroupInfo* group) { return test(group->general()); }));
}

// The bonus grows with each match. For condition 412 the tens digit is 1, so the target's army is
// searched for generals whose Job is 2. Three of them and an EnlargeValue of 500 give 1500, which
// the callers turn into a factor of 1.15.
float GetSkillEffectAddPer(const SkillInfo& skill, const Formation& src, const Formation& target) {
  const auto good = [](int type) { return type == 1; };
  const auto bad = [](int type) { return type == 2 || type == 3; };
  const int condition = skill.mSkillConfigData->EnlargeCondition;
  const auto& side = condition / 10 % 10 == 1 ? target : src;  // tens digit 1: the condition is about the target
  const auto times = [&] {
    switch (condition) {
      case 101:
      case 111: return lostSteps(side);
      case 201:
      case 211: return countBuffs(side, good);
      case 202: return countBuffs(src, bad);
      // The tens digit here is 2, so `side` would be the source. That is why this case names the
      // target itself.
      case 2121: return countBuffs(target, bad);
      case 401:
      case 402:
      case 403:
      case 411:
      case 412:
      case 413: return countGenerals(side, [&](const ConfigWarrior& row) { return row.Job == condition % 10; });
      case 501:
      case 502:
      case 503:
      case 504:
      case 511:
      case 512:
      case 513:
      case 514: return countGenerals(side, [&](const ConfigWarrior& row) { return row.Force == condition % 10; });
      default: return 0;
    }
  };
  return float(times() * skill.mSkillConfigData->EnlargeValue);
}

// --- damage

enum class Blow { Normal, War, Strategy };

// Strategy is weighed against strategy, but attack against defence. With a coefficient of 0.001, a
// lead of 300 gives 0.3, which makes the factor 1.3 if the limits allow it.
float levelTerm(Blow blow, const BattleAttribute& src, const BattleAttribute& target) {
  if (blow == Blow::Strategy)
    return within((src.StrategyNum() - target.StrategyNum()) * number(EGlobalId::谋略增减伤系数E2), EGlobalId::谋略最大减伤比例,
                  EGlobalId::谋略最大增伤比例);
  return within((src.Atk() - target.Def()) * number(EGlobalId::攻防增减伤系数E1), EGlobalId::防御最大减伤比例,
                EGlobalId::攻击最大增伤比例);
}

int bonusOf(Blow blow, const CombatPropertyData& base) {
  return blow == Blow::Normal ? base.NormalAddHurt : blow == Blow::War ? base.WarAddHurt : base.StrategyAddHurt;
}

// Returns a skill's base damage. `most` and `left`: an army's maximum and current number of soldiers.
float troopTerm(Blow blow, const ConfigSkillData& row, float killsPerSoldier, int most, int left) {
  // Strategy is calculated in double and rounded to float once, while the other kinds round at
  // each step. Example for both: 2 kills per soldier, 100 soldiers at most, 50 left, DataA 0.1,
  // DataB 0.2, DataC 1 and DataD 10 give 2 * (10 + 10) * 1 + 10 = 50.
  if (blow == Blow::Strategy)
    return float((double(killsPerSoldier) * (double(most) * row.DataA + double(left) * row.DataB)) * row.DataC + row.DataD);
  return (killsPerSoldier * (float(most) * float(row.DataA) + float(left) * float(row.DataB))) * float(row.DataC) +
         float(row.DataD);
}

// Despite their names, IsActInspire() checks this player's side, not the attacker's, and IsDefInspire() checks the enemy's side.
bool inspired(const Formation& ft) { return ft.IsSelf() ? battle().BuffCtr.IsActInspire() : battle().BuffCtr.IsDefInspire(); }

// `troopsOf` supplies only the numbers of soldiers for the base damage. Attack, critical hits and
// bonuses still come from `src`, even when `troopsOf` is the target.
HurtInfo hurtOf(Blow blow, const Formation& troopsOf, const Formation& src, const SkillInfo& skill, const Formation& target) {
  const auto &own = src.attribute(), &other = target.attribute(), &troops = troopsOf.attribute();
  const auto& buffs = battle().BuffCtr;
  HurtInfo result;

  // If the target's soldiers have no HP value, the attack is used undivided, which avoids a
  // division by zero.
  const float killsPerSoldier = other.SoldierHp() > 0 ? own.SoldierAtk() / other.SoldierHp() : own.SoldierAtk();
  float hurt = troopTerm(blow, *skill.mSkillConfigData, killsPerSoldier, troops.SolderMaxNum(), troops.SolderNum());
  const float level = levelTerm(blow, own, other);

  // A hit can be both blocked and critical. Then both change the damage, and the hit is shown as critical.
  float blocked = 0, critical = 0;
  const auto& once = src.mSolFormatInfo->mAttributeCopy;
  if (BattleAttribute::happens(other.Block())) {
    blocked = other.BlockRemit();
    result.type = AttackResultType::ResultBlock;
  }
  if (BattleAttribute::happens(own.Crit() + once.Crit)) {
    critical = own.CritDamage() + once.CritDamage;
    result.type = AttackResultType::ResultCrit;
  }
  const float restraint = buffs.GetRestraintNum(src, target);
  float resistance = 1 - other.ScaleDefRed() * share;
  // The two resistances multiply instead of adding up: 1000 and 2000 leave 0.9 * 0.8 = 0.72 of the
  // damage.
  if (blow == Blow::Strategy) resistance = (1 - other.InteDefRes() * share) * resistance;

  hurt *= (level + 1) * (float(bonusOf(blow, own.base())) * share + 1);
  hurt *= (1 - blocked * share) * (critical * share + 1);
  hurt *= (buffs.GetBuffAddAtk(src) + 1) * (1 - buffs.GetBuffReduceAtk(src));
  hurt *= (buffs.GetAddHurt(target) + 1) * (1 - buffs.GetReduceHurt(target));
  hurt *= GetSkillEffectAddPer(skill, src, target) * share + 1;
  hurt *= (restraint + 1) * FormationStrategy::GetPowerNum(src, &target);
  hurt *= resistance * (own.ScaleAtkPer() * share + 1);
  // Subtracted after all the percentage factors, so they don't scale it. The inspiration below
  // does, because it works on what is left.
  hurt -= other.FixedDefRed();
  const float cheer = number(EGlobalId::鼓舞效果值) * share;
  // If both sides are inspired, the effects don't cancel out: at 10 %, 1000 becomes 1100 and then
  // 990.
  if (inspired(src)) hurt += cheer * hurt;
  if (inspired(target)) hurt -= cheer * hurt;

  // Restraint still raises the damage of a blocked or critical hit, but the hit keeps that type.
  if (restraint > 0 && result.type == AttackResultType::ResultCommon) result.type = AttackResultType::Restraint;
  result.hurt = inBounds(hurt);
  return result;
}

// --- healing

HurtInfo recoveryOf(float skilled, const Formation& troopsOf, const Formation& src, const SkillInfo& skill,
                    const Formation& target) {
  // Healing depends on soldier numbers alone, not on the strength of a soldier, and it skips
  // inBounds(), so the damage limits don't apply.
  const auto& troops = troopsOf.attribute();
  const auto& row = *skill.mSkillConfigData;
  float healed =
      (float(troops.SolderMaxNum()) * float(row.DataA) + float(troops.SolderNum()) * float(row.DataB)) * float(row.DataC) +
      float(row.DataD);
  healed *= (skilled + 1) * (float(src.attribute().base().TreatAddHurt) * share + 1);
  healed *= GetSkillEffectAddPer(skill, src, target) * share + 1;
  return {AttackResultType::Treatment, cutToInt(healed)};
}

}  // namespace

HurtInfo FormationStrategy::GetHurtBySkill(Formation& src, const SkillInfo& useSkill, Formation& target) {
  const auto byDefence = [&] { return src.attribute().Def() * number(EGlobalId::防御自疗系数E4); };
  const auto byStrategy = [&] { return src.attribute().StrategyNum() * number(EGlobalId::谋略治疗系数E5); };
  switch (useSkill.mSillConfig->EffectType) {
    case 0: return {AttackResultType::None};
    case 10: return hurtOf(Blow::Normal, src, src, useSkill, target);
    case 20: return hurtOf(Blow::War, src, src, useSkill, target);
    // In types 21, 31 and 61 the target's soldier numbers replace those of `src` in the base
    // value.
    case 21: return hurtOf(Blow::War, target, src, useSkill, target);
    case 30: return hurtOf(Blow::Strategy, src, src, useSkill, target);
    case 31: return hurtOf(Blow::Strategy, target, src, useSkill, target);
    case 40: return GetHurtToCity(src, useSkill);
    case 50: return recoveryOf(byDefence(), src, src, useSkill, target);
    case 60: return recoveryOf(byStrategy(), src, src, useSkill, target);
    case 61: return recoveryOf(byStrategy(), target, src, useSkill, target);
    default: return {};
  }
}

HurtInfo FormationStrategy::GetHurtToCity(Formation& src, const SkillInfo& useSkill) {
  const auto& own = src.attribute();
  const auto& row = *useSkill.mSkillConfigData;
  const auto& buffs = battle().BuffCtr;
  // Without an enemy camp the defence below counts as 0.
  const auto* wall = battle().GetCitadelDataByCamp(opposite(src.camp()));

  float hurt = float(
      (double(own.SoldierAtk()) * (double(own.SolderMaxNum()) * row.BreakDataA + double(own.SolderNum()) * row.BreakDataB)) *
          row.BreakDataC +
      row.BreakDataD);
  hurt *= ((own.Break() - float(wall ? wall->CityDef : 0)) * number(EGlobalId::攻城增减伤系数E3) + 1) *
          (float(own.base().CityAddHurt) * share + 1);
  hurt *= (buffs.GetBuffAddAtk(src) + 1) * (1 - buffs.GetBuffReduceAtk(src));
  // The null target makes GetPowerNum() compare with the strength of the stage and use the factors
  // for buildings.
  hurt *= ((buffs.GetRestraintCityNum(src) + 1) * GetPowerNum(src, nullptr)) * number(EGlobalId::攻城转换系数);
  return {AttackResultType::ResultCommon, inBounds(hurt)};
}

int FormationStrategy::GetReflexHurt(const Formation& other, int hurt) {
  return cutToInt((float(hurt) * battle().BuffCtr.GeReflexHurt(other)) * 0.00001f);
}

float FormationStrategy::GetPowerNum(const Formation& src, const Formation* target) {
  const auto& stage = battle().gBattleInfo.stage;
  const auto type = battle().GetBattleType();
  const auto own = float(battle().GetPowerNumByCamp(src));
  // Without a target army the stage's strength stands in for the enemy's. In the arena, or without
  // a stage, it is 0.
  const auto other = float(target                               ? battle().GetPowerNumByCamp(*target)
                           : stage && type != BattleType::Arena ? stage->Battleforce
                                                                : 0);
  constexpr float endless = std::numeric_limits<float>::infinity();
  // The lead is in 1/10000 of the enemy's power: 15000 against 10000 gives 5000. Against an enemy
  // with 0 power, any positive power counts as an endless lead, and otherwise the first row is
  // used.
  const float lead = other != 0 ? (own - other) * 10000 / other : own > 0 ? endless : -endless;
  const ConfigRepress* step = nullptr;  // the last row whose Ratio is below `lead`; the first row if there is none
  // The rows must be sorted by ascending Ratio, because the search stops at the first one that
  // isn't exceeded. With the ratios 0, 2000 and 6000, a lead of 5000 selects 2000.
  for (const auto& row : ConfigUtil::mConfigRepressData) {
    const bool exceeded = lead > float(row.Ratio);
    if (exceeded || !step) step = &row;
    if (!exceeded) break;
  }
  if (!step) return 1;
  if (!target) return float(type == BattleType::CityToWall || type == BattleType::BankWar ? step->Pvc : step->Pve);
  const bool player = !src.mSolFormatInfo->IsAI(), againstPlayer = !target->mSolFormatInfo->IsAI();
  // Between two armies that are both led by the AI, power makes no difference.
  return player && againstPlayer ? float(step->Pvp) : player ? float(step->Pve) : againstPlayer ? float(step->Evp) : 1;
}
