/*
 * Links effect types to the functions that carry them out. BuffExecut::of() finds the entry for a
 * type, and BattleBuffInfo calls its Execut() when the buff takes effect and its Exit() from
 * Eixt(). Changes of HP, targets and dispelling go through the battle's PvXManager, while flags
 * and anger are set on the army itself.
 */
#include "battle/units/BuffExecut.h"

#include <algorithm>

#include "app/ground_plane.h"
#include "battle/control/BattleManager.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "data/tables/skills.h"
#include "engine/format.h"

using Battle::AttackResultType;

namespace {

PvXManager& mode() { return *BattleManager::Instance->gPvxCtr; }

// Returns an effect that sets a flag of the army to `value` until the buff ends.
template <auto flag, bool value>
constexpr BuffExecut sets(int effectType) {
  // Exit() writes the opposite of `value`; it doesn't restore a remembered state.
  return {effectType, [](const BattleBuffInfo& buff) { buff.gFormation.mSolFormatInfo->*flag = value; },
          [](Formation& army) { army.mSolFormatInfo->*flag = !value; }};
}

float ofMaxHp(const BattleBuffInfo& buff, double share) { return float(buff.gFormation.attribute().MaxHp()) * float(share); }

// The share of one half is fixed here. Unlike in recover(), the row's EffectValue has no
// influence.
void ambush(const BattleBuffInfo& buff) { mode().DoAddHP(buff.gFormation, AttackResultType::Null, cutToInt(ofMaxHp(buff, 0.5))); }

void recover(const BattleBuffInfo& buff) {
  mode().DoAddHP(buff.gFormation, AttackResultType::Treatment, cutToInt(ofMaxHp(buff, buff.mBuffData->EffectValue)));
}

void poison(const BattleBuffInfo& buff) {
  auto& army = buff.gFormation;
  const bool safe = BattleManager::Instance->BuffCtr.IsHaveInvincible(army);
  const float more = float(army.attribute().base().DotAddHurt) * 0.0001f + 1;
  // With 10000 maximum HP, an EffectValue of 0.02 and a DotAddHurt of 5000, the factor is 1.5 and
  // the hurt is 300. An invincible army still goes through DoAttckHP(), but with 0.
  const int hurt = safe ? 0 : cutToInt(ofMaxHp(buff, buff.mBuffData->EffectValue) * more);
  mode().DoAttckHP(army, army, AttackResultType::ResultCommon, hurt);
}

// Makes the army attack the enemy who caused the buff.
void taunt(const BattleBuffInfo& buff) {
  auto& army = buff.gFormation;
  if (!buff.src || buff.src->camp() == army.camp() || !buff.src->alive() || !army.alive()) return;
  if (army.mLeader) Util::LookTarget(army.mLeader->node(), buff.src->mFlockCenter());
  mode().LockTarget(army, *buff.src);
}

template <BuffType... types>
void dispel(const BattleBuffInfo& buff) {
  (mode().DispelBuff(buff.gFormation, int(types)), ...);
}

void addAnger(const BattleBuffInfo& buff) { buff.gFormation.AddAgner(cutToInt(buff.mBuffData->EffectValue)); }

// Each effect type may appear only once, because of() returns the first match.
constexpr BuffExecut executors[] = {
    {1104, ambush},
    sets<&SoldierFormationInfo::IsCanRecovery, false>(2101),
    sets<&SoldierFormationInfo::IsCanStreng, false>(2102),
    sets<&SoldierFormationInfo::IsSilent, true>(2103),
    sets<&SoldierFormationInfo::IsForgetIng, true>(2104),
    sets<&SoldierFormationInfo::IsConfusionIng, true>(2105),
    {.effectType = 2107, .Execut = taunt, .waitsForCast = true},
    {3001, recover},
    {4001, poison},
    {8001, dispel<BuffType::Gain>},
    {8011, dispel<BuffType::Weakening>},
    {8012, dispel<BuffType::Gain, BuffType::Weakening, BuffType::Control>},
    {9001, addAnger},
};

}  // namespace

// Null is a normal result: such a buff can still change attributes or be read by BuffManager.
const BuffExecut* BuffExecut::of(int effectType) {
  const auto found = std::ranges::find(executors, effectType, &BuffExecut::effectType);
  return found == std::end(executors) ? nullptr : found;
}
