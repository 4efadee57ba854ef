#include "battle/units/SkillHurtEvent.h"

#include <algorithm>
#include <array>
#include <functional>
#include <glm/geometric.hpp>

#include "app/random.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "battle/control/FormationStrategy.h"
#include "battle/control/battle_kinds.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "engine/format.h"

using namespace Battle;

SkillHurtEvent::SkillHurtEvent(SkillInfo& skill, Formation& src) : skill(skill), src(src) {
  skill.inUse = true;
  skill.endOrder();
}
SkillHurtEvent::~SkillHurtEvent() { skill.inUse = false; }

// --- targets

namespace {

using Formations = std::vector<Formation*>;

// A rule that chooses a skill's target: the army for which `number` returns the highest value. ConfigSkill::RangeType is
// 100 + `who` for armies of the caster's side, and 200 + `who` for enemies. Only 205 and 206 are swapped: 205 uses the rule with
// `who` 6, and 206 the rule with `who` 5.
struct Choice {
  int who;
  float (*number)(const Formation& army, const Formation& caster);
};
float distance(const Formation& army, const Formation& caster) {
  return glm::distance(army.mFlockCenter(), caster.mFlockCenter());
}
constexpr std::array choices{
    Choice{1, [](const Formation& army, const Formation&) { return -army.attribute().HpPer(); }},
    Choice{2, [](const Formation& army, const Formation&) { return army.attribute().HpPer(); }},
    Choice{3, [](const Formation& army, const Formation&) { return float(army.count(BuffType::Gain)); }},
    Choice{4, [](const Formation& army, const Formation&) { return float(army.count(BuffType::Weakening)); }},
    Choice{5, [](const Formation& army, const Formation& caster) { return -distance(army, caster); }},
    Choice{6, [](const Formation& army, const Formation& caster) { return distance(army, caster); }},
    Choice{12, [](const Formation& army, const Formation&) { return army.attribute().gAngerCount(); }}};
constexpr int some = 7, all = 9;

// Returns the living armies of a side. Fallen armies stay on the field for a moment, but can't be targets.
Formations onField(BattleCamp camp) {
  Formations armies;
  for (const auto* group : BattleManager::Instance->GetArmyData(camp)->mSoldierGroupList)
    if (auto* army = group->formation.get(); army && army->alive()) armies.push_back(army);
  return armies;
}

}  // namespace

Formations SkillHurtEvent::FindTarget(Formation& caster, int rule, int count) {
  constexpr int oneself = 0, angriestEnemy = 212, attackers = 301, everybody = 302;
  auto* aim = caster.mTargetObject && caster.mTargetObject->alive() ? caster.mTargetObject.get() : nullptr;
  const Formations present = aim ? Formations{aim} : Formations{};
  if (rule == oneself) return {&caster};
  if (rule == angriestEnemy && !aim) return {};

  const bool friends = rule / 100 == 1;
  auto armies = onField(friends ? caster.camp() : opposite(caster.camp()));
  if (rule == attackers) {
    std::erase_if(armies, [&](const Formation* army) { return army->mTargetObject != &caster; });
    return armies.empty() ? present : armies;
  }
  if (rule == everybody) {
    auto both = onField(caster.camp());
    both.insert(both.end(), armies.begin(), armies.end());
    return both;
  }
  if (!friends && rule / 100 != 2) return present;

  int who = rule % 100;
  if (who == all) return armies;
  if (who == some) {
    Util::ListRandom(armies);
    armies.resize(std::min(armies.size(), std::size_t(std::max(count, 0))));
    return armies;
  }
  const bool byPlace = who == 5 || who == 6;
  if (byPlace && friends) std::erase(armies, &caster);
  if (byPlace && !friends) who = 11 - who;  // for enemies, the meaning is reversed: 5 is the farthest, 6 the nearest
  const auto choice = std::ranges::find(choices, who, &Choice::who);
  if (choice == choices.end()) return present;

  // If several armies have the same value, prefers the caster's current target. The rules for HP (`who` 1 and 2) don't do this.
  if (aim && !friends && who > 2) armies.insert(armies.begin(), aim);
  const auto best = std::ranges::max_element(armies, {}, [&](const Formation* army) { return choice->number(*army, caster); });
  return best == armies.end() ? Formations{} : Formations{*best};
}

bool SkillHurtEvent::hasTarget(Formation& caster, const SkillInfo& skill) {
  const bool wallStands = caster.building() && caster.mTargetPos();
  return wallStands || !FindTarget(caster, skill.mSillConfig->RangeType, skill.mSillConfig->RangeValue).empty();
}

// --- action

void SkillHurtEvent::Execute() {
  const auto& row = *skill.mSillConfig;
  NeedHurtTarget = FindTarget(src, row.RangeType, row.RangeValue);
  auto* wall = src.building();
  if (!src.mLogic || (NeedHurtTarget.empty() && !wall)) return SkillComplete();

  if (skill.IsAnger()) BattleRecord::logSkill(*src.mSolFormatInfo, skill);

  // These callbacks do nothing if the skill was stopped before its action has ended.
  const auto complete = [use = weak_from_this()] {
    if (const auto running = use.lock()) running->SkillComplete();
  };
  const auto hit = [use = weak_from_this()](float delay) {
    if (const auto running = use.lock()) running->hits_.push_back(delay);
  };
  auto& view = src.mLogic->mBattleLogic;
  if (NeedHurtTarget.empty()) view.NormalSkill(row.Id, *wall, complete, hit);
  else view.NormalSkill(row.Id, NeedHurtTarget, complete, hit);
}

// Starts the skill's action, and applies each hit after its delay. If the action lasts more than one second longer than
// ConfigSkill::Time, the skill no longer counts as in use, and the remaining hits are applied when the action ends.
void SkillHurtEvent::OnUpdate() {
  constexpr float MaxCd = 1;
  const float time = float(engine().deltaTime());
  runTime += time;
  if (!std::exchange(isExecuted, true)) return Execute();
  skill.inUse = runTime < float(skill.mSillConfig->Time) + MaxCd;
  if (!skill.inUse) return;

  for (auto& left : hits_) left -= time;
  const auto landing = std::erase_if(hits_, [](float left) { return left <= 0; });
  for (std::size_t i = 0; i < landing; ++i) ExecuteHurt();
}

// Applies the remaining hits, and ends the use of the skill.
void SkillHurtEvent::SkillComplete() {
  for (auto left = std::exchange(hits_, {}).size(); left > 0; --left) ExecuteHurt();
  if (BattleManager::Instance) src.mSolFormatInfo->skillCtr->OnSkill_Completed(*this);
}

// --- hits

void SkillHurtEvent::ExecuteHurt() {
  if (!BattleManager::Instance || BattleManager::Instance->gBattleSceneState == BattleSceneState::End) return;
  if (NeedHurtTarget.empty()) return strikeWall();
  for (auto* target : NeedHurtTarget)
    if (target->alive() && !hit(*target)) return;
}

// Applies the skill's hit to one target. Returns true, unless a hotfix of the damage formula cancels the hit. Then the remaining
// targets aren't hit either.
bool SkillHurtEvent::hit(Formation& target) {
  enum { MoreCrit = 1203, MoreCritDamage = 1211, Drains = 1501 };
  const auto effect = [this](int type) {
    float sum = 0;
    for (const auto& [code, value] : skill.skillEffectLogicList) sum += code == type ? value : 0;
    return sum;
  };
  src.mSolFormatInfo->mAttributeCopy = {.Crit = effect(MoreCrit), .CritDamage = effect(MoreCritDamage)};
  auto hurt = FormationStrategy::GetHurtBySkill(src, skill, target);
  if (hurt.type == AttackResultType::Discard) return false;

  if (hurt.type == AttackResultType::Treatment) heal(target, hurt);
  else if (hurt.type != AttackResultType::None) strike(target, hurt);
  src.CheckSkillBuffs(skill, target, hurt);
  for (const auto& [code, value] : skill.skillEffectLogicList)
    if (const int drunk = cutToInt(value * 0.0001f * float(hurt.hurt)); code == Drains && drunk > 0)
      BattleManager::Instance->gPvxCtr->DoAddHP(src, AttackResultType::Treatment, drunk);
  return true;
}

void SkillHurtEvent::heal(Formation& target, HurtInfo& hurt) {
  auto& battle = *BattleManager::Instance;
  hurt = battle.mEvents.OnFormation_Treatment(src, target, hurt);
  hurt = battle.mEvents.OnFormation_BeTreatment(target, src, hurt);
  battle.gPvxCtr->DoAddHP(target, hurt.type, hurt.hurt);
}

void SkillHurtEvent::strike(Formation& target, HurtInfo& hurt) {
  constexpr int least = 5;
  auto& battle = *BattleManager::Instance;
  hurt.hurt = battle.mEvents.OnFormation_Attack(src, target, hurt, skill).hurt;
  hurt.hurt = std::max(battle.mEvents.OnFormation_BeAttack(target, src, hurt, skill).hurt, least);
  // Ignores the target's shield: passive skills that react to a kill also run if the shield saves the target.
  bool beaten = hurt.hurt >= target.SoldiersNum();
  battle.BuffCtr.ExecuteShield(target, hurt);
  if (battle.BuffCtr.IsHaveInvincible(target)) hurt.hurt = 0;
  // Between players, the target only falls when the fight server returns the damage. Then DoAttackByHp() reports the kill.
  if (src.rules().betweenPlayers && hurt.hurt >= target.SoldiersNum()) beaten = false;

  BattleRecord::logHurt(*src.mSolFormatInfo, *target.mSolFormatInfo, skill, hurt.hurt);
  battle.gPvxCtr->DoAttckHP(src, target, hurt.type, hurt.hurt);
  battle.mEvents.OnAttack_Formation(target);
  if (beaten) battle.mEvents.OnFormation_BeatTarget(src, target);

  // The target may reflect a part of the damage to `src`. Here `src` is also passed as the attacker: in battles between players,
  // the attacker's client sends the damage, and only the client of the player who owns `src` knows how strong the hit was.
  if (const int back = FormationStrategy::GetReflexHurt(target, hurt.hurt); back > 0)
    battle.gPvxCtr->DoAttckHP(src, src, AttackResultType::ResultCommon, battle.BuffCtr.IsHaveInvincible(src) ? 0 : back);
}

void SkillHurtEvent::strikeWall() {
  if (const auto& tower = src.mTargetBart) return tower->ReduceHP(FormationStrategy::GetHurtToCity(src, skill).hurt);
  const auto& battle = *BattleManager::Instance;
  const bool siege = kindOf(battle.GetBattleType()).siege;
  BattleAuxiliary::DoAttackCitadel(src,
                                   siege ? FormationStrategy::GetHurtToCity(src, skill).hurt : battle.gBattleInfo.gCityHPSpeed);
}
