/*
 * Handles two kinds of buffs. Those of a whole side are stored in `sides_` with the time they have
 * run: OnUpdate() adds the time, and OnLateUpdate() regularly looks for ended ones, which end()
 * then undoes. Those of a single army stay in its mBuffDataList, and the functions here search
 * that list or add up its values by effect type.
 */
#include "battle/units/BuffManager.h"

#include <algorithm>
#include <memory>

#include "battle/control/BattleManager.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/format.h"

namespace {

enum Effect {
  HarmsMore = 1001,
  HarmedLess,
  HarmsLess = 2001,
  HarmedMore,
  Immune = 1101,
  Reflects,
  Invincible,
  Ambush,
  Shield = 5001
};

// Buffs with the same effect add up: 0.25 and 0.5 give 0.75. An entry counts once, whatever its
// mNumber, and an army without such a buff gets 0.
float sum(const Formation& ft, Effect effect) {
  float all = 0;
  for (const auto& buff : ft.mBuffDataList)
    if (buff && buff->mBuffData->EffectType == effect) all += float(buff->mBuffData->EffectValue);
  return all;
}

// Returns the first matching buff, or null. The result is a shared_ptr, because BattleBuffInfo::Execute() can remove the buff
// from the army while it runs.
template <class Which>
std::shared_ptr<BattleBuffInfo> first(const Formation& ft, Which which) {
  // Unused entries of the list are null and must be skipped before the row is read.
  const auto found = std::ranges::find_if(ft.mBuffDataList, [&](const auto& buff) { return buff && which(*buff->mBuffData); });
  return found == ft.mBuffDataList.end() ? nullptr : *found;
}
std::shared_ptr<BattleBuffInfo> first(const Formation& ft, Effect effect) {
  return first(ft, [&](const ConfigBuff& row) { return row.EffectType == effect; });
}

}  // namespace

// --- buffs of a side

void BuffManager::OnUpdate() {
  for (auto& buff : sides_) buff.passed += float(engine().deltaTime());
}

void BuffManager::OnLateUpdate() {
  constexpr float buffCheckVal = 0.5f;
  // The check runs about twice per second, so a buff can outlast its Time a little: one of 10
  // seconds may end at about 10.5.
  if (buffCheckCount >= buffCheckVal) {
    buffCheckCount = 0;
    CheckBuffEnd();
  }
  buffCheckCount += float(Engine::fixedDeltaTime);
}

void BuffManager::CheckBuffEnd() {
  const auto lasting = [](const SideBuff& buff) { return buff.passed < float(buff.row->Time); };
  const auto ended = std::ranges::stable_partition(sides_, lasting);
  // Ended buffs are copied and erased before end() runs. Code that end() calls then no longer
  // finds them with isActive(), and it can add new side buffs without disturbing this loop.
  const std::vector over(ended.begin(), ended.end());
  sides_.erase(ended.begin(), ended.end());
  for (const auto& buff : over) end(buff);
}

// Shows the visual effect of an inspired (strengthened) army. The buff's table row only contains the effect for blue armies.
static Node* showInspired(const Formation& army, const ConfigBuff& row) {
  return army.ShowBuffEffectFollow(army.camp() == Battle::BattleCamp::CampBlue ? row.Resource : "eff_pve_guwu_hongse");
}

void BuffManager::AutoInspireBuff(const ConfigBuff& row) {
  const auto& battle = *BattleManager::Instance;
  // This reference points into `sides_`, so nothing in the loop may add another side buff. The
  // event is raised after its last use.
  auto& buff = sides_.emplace_back(&row, true);
  for (const auto* group : battle.GetSlefArmyData()->mSoldierGroupList)
    if (auto* army = group->formation.get()) {
      // Only armies that have a formation at this moment become bearers. end() takes the attribute
      // change back from the bearers alone, so the entry and the buffEffect() call belong
      // together.
      buff.bearers.push_back({army, showInspired(*army, row)});
      army->buffEffect(row, 1);
    }
  battle.mEvents.NewBuffed_Global(row);
}

// Stored without bearers, because only its time matters. When it runs out, end() hides the focus.
void BuffManager::AutoFocusBuff(const ConfigBuff& row) { sides_.emplace_back(&row, true); }

// Shows the buff's effect on the enemy's armies, and stores the buff. The damage formulas check it with IsDefInspire().
void BuffManager::AddEnemyBuff(const ConfigBuff& row) {
  // The bearers get a null army, because no attributes are changed here. end() then destroys the
  // visual effects and undoes nothing.
  auto& buff = sides_.emplace_back(&row, false);
  for (const auto* group : BattleManager::Instance->GetEnemyArmyData()->mSoldierGroupList)
    if (const auto* army = group->formation.get()) buff.bearers.push_back({nullptr, showInspired(*army, row)});
}

void BuffManager::end(const SideBuff& buff) {
  for (const auto& [army, effect] : buff.bearers) {
    // Undoes the buff's attribute changes if the army is still on the field. Fallen armies have already lost these changes.
    if (army && army->mSolFormatInfo->mIsWar) army->buffEffect(*buff.row, -1);
    if (effect) effect->destroy();
  }
  // Both of these steps are for this player's own buffs. The end of an enemy's buff raises no
  // event.
  if (buff.own && buff.row->Id == GlobalBuff::Inspire) BattleManager::Instance->mEvents.BuffedEnd_Global();
  if (buff.own && buff.row->Id == GlobalBuff::Focus) BattleManager::Instance->gFocus.HideAllFocus();
}

// Doesn't look at the time, so a buff counts as active until CheckBuffEnd() removes it.
bool BuffManager::isActive(int confId, bool own) const {
  return std::ranges::any_of(sides_, [&](const SideBuff& buff) { return buff.own == own && buff.row->Id == confId; });
}
bool BuffManager::IsActInspire() const { return isActive(GlobalBuff::Inspire, true); }
bool BuffManager::IsDefInspire() const { return isActive(GlobalBuff::Inspire, false); }

// --- buffs of an army, for the formulas

float BuffManager::GetBuffAddAtk(const Formation& ft) const { return sum(ft, HarmsMore); }
float BuffManager::GetBuffReduceAtk(const Formation& ft) const { return sum(ft, HarmsLess); }
float BuffManager::GetAddHurt(const Formation& ft) const { return sum(ft, HarmedMore); }
float BuffManager::GetReduceHurt(const Formation& ft) const { return sum(ft, HarmedLess); }
float BuffManager::GeReflexHurt(const Formation& ft) const { return sum(ft, Reflects); }

float BuffManager::GetRestraintNum(const Formation& src, const Formation& target) const {
  const auto& row = src.general();
  switch (target.general().Job) {
    case 1: return float(row.ToJob1Counter);
    case 2: return float(row.ToJob2Counter);
    case 3: return float(row.ToJob3Counter);
    case 4: return float(row.ToJob0Counter);
    default: return 0;
  }
}
float BuffManager::GetRestraintCityNum(const Formation& src) const { return float(src.general().ToJob0Counter); }

bool BuffManager::IsHaveInvincible(const Formation& ft) const { return first(ft, Invincible) != nullptr; }
bool BuffManager::IsHaveImmune(const Formation& ft) const { return first(ft, Immune) != nullptr; }
bool BuffManager::IsHaveAmbush(const Formation& ft) const { return first(ft, Ambush) != nullptr; }

void BuffManager::ExecuteAmbush(Formation& ft) const {
  if (const auto buff = first(ft, Ambush)) buff->Execute();
}

void BuffManager::ExecuteShield(Formation& ft, HurtInfo& hurt) const {
  const auto buff = first(ft, Shield);
  if (!buff) return;
  // An EffectValue of 0.25 lowers a hurt of 200 to 150. The hurt is reduced here because
  // BuffExecut has no entry for shields. Execute() then only removes a shield whose EffectCycle is
  // 0, so such a shield covers one hit.
  hurt.hurt = cutToInt(float(hurt.hurt) * (1 - float(buff->mBuffData->EffectValue)));
  buff->Execute();
}

void BuffManager::DispelBuffByType(Formation& ft, int type) const {
  // `buff` shares ownership, so the reference stays valid even when RemoveBuff() empties the list
  // entry.
  if (const auto buff = first(ft, [&](const ConfigBuff& row) { return row.BuffType == type; })) ft.RemoveBuff(*buff);
}
