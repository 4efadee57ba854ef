/*
 * Receives what happens in a battle and passes it on to passive skills, HP bars, voices and the
 * screens. The hit and treatment handlers return the HurtInfo as the passive skills have changed
 * it, so callers must continue with the result and not with their own copy. The other handlers
 * mostly run passive skills through CheckRunEvent() and send messages to the UI. Confused or
 * forgetting armies are kept out of most passive skills. The object has no state of its own here:
 * counters are kept in the armies and in BattleManager.
 */
#include "battle/control/BattleEvents.h"

#include "app/DispatcherName.h"
#include "app/HeroBirthEffect.h"
#include "app/MessageDispatcher.h"
#include "app/random.h"
#include "battle/control/BattleManager.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/Formation.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/Soldier.h"
#include "battle/view/camp_colours.h"
#include "data/LanguageManager.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"

using namespace Battle;
using PassiveEvents::CheckRunEvent, PassiveEvents::Event;

namespace {

// Both states have the same effect here: the army's own passive skills are mostly skipped.
bool isConfused(const Formation& ft) { return ft.mSolFormatInfo->IsForgetIng || ft.mSolFormatInfo->IsConfusionIng; }

bool ownLegend(const Formation& ft) { return ft.general().Quality >= 5 && ft.IsSelf(); }

// Returns 1 for a normal attack, 2 for a war skill, 3 for a strategy skill, and 0 for other skills. Event::Attack plus this
// number is the event for hits of this kind, such as Event::NormalAttack.
int kindOf(const SkillInfo& skill) {
  const int effect = skill.mSillConfig->EffectType;
  return effect == 10 || effect == 20 || effect == 30 ? effect / 10 : 0;
}

// Runs the passive skills that react to hits of this kind, then those that react to any hit. Returns the changed hit.
HurtInfo runBlow(Event any, Formation& owner, Formation& other, HurtInfo hurt, int kind) {
  // The order matters, because the second group of skills gets the hit as the first has left it.
  // Kind 0 has no event of its own and goes straight to the general one.
  if (kind) hurt = CheckRunEvent(owner, &other, Event(any + kind), hurt).hurt;
  return CheckRunEvent(owner, &other, any, hurt).hurt;
}

void speak(const std::string& voice) {
  // Texts of one character or none count as missing, here and in say().
  if (voice.size() > 1) MainManager::Music().Play(voice);
}

// Without an HP bar the text is dropped, but the voice still plays.
void say(const Formation& ft, const std::string& text, const std::string& voice) {
  if (ft.mSoldierHpItem && text.size() > 1) ft.mSoldierHpItem->ShowTips(LanguageManager::GetTextByKey(text));
  speak(voice);
}

}  // namespace

// --- hits

HurtInfo BattleEvents::OnFormation_Attack(Formation& src, Formation& target, HurtInfo hurt, const SkillInfo& skill) const {
  return isConfused(src) ? hurt : runBlow(Event::Attack, src, target, hurt, kindOf(skill));
}

HurtInfo BattleEvents::OnFormation_BeAttack(Formation& attacked, Formation& attacker, HurtInfo hurt,
                                            const SkillInfo& skill) const {
  // A confused attacker's hit is treated as kind 0, so the attacked army reacts only with skills
  // for any hit.
  return isConfused(attacked) ? hurt
                              : runBlow(Event::BeAttack, attacked, attacker, hurt, isConfused(attacker) ? 0 : kindOf(skill));
}

HurtInfo BattleEvents::OnFormation_Treatment(Formation& healer, Formation& healed, HurtInfo hurt) const {
  return isConfused(healer) ? hurt : CheckRunEvent(healer, &healed, Event::Treatment, hurt).hurt;
}

// Unlike the healer, a confused army that is healed still runs its passive skills.
HurtInfo BattleEvents::OnFormation_BeTreatment(Formation& healed, Formation& healer, HurtInfo hurt) const {
  return CheckRunEvent(healed, &healer, Event::BeTreatment, hurt).hurt;
}

void BattleEvents::OnFormation_BeatTarget(Formation& killer, Formation& killed) const {
  // Confusion suppresses the general's words as well as the passive skills.
  if (isConfused(killer)) return;
  CheckRunEvent(killer, &killed, Event::BeatTarget);
  if (ownLegend(killer)) say(killer, killer.general().KillDes, killer.general().KillVoice);
}

void BattleEvents::OnAttack_Formation(Formation& target) const { ++target.Data.BeAttack; }

// --- events of one army

void BattleEvents::OnCreated_OneArmy(Formation& ft) const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_Army_OnCreate, Ref(ft));
  if (ft.mSoldierHpItem) ft.mSoldierHpItem->setHpSlider(ft.attribute().CurrentHP(), ft.attribute().MaxHp());
  // Armies created before the battle runs only get their bar and the message. Their passive skills
  // for joining, the arrival effect and the voice are left out here; OnBattleStarted() lets one
  // general speak instead.
  if (!BattleManager::Instance->IsBattleIng()) return;

  if (!isConfused(ft)) CheckRunEvent(ft, nullptr, Event::JoinBattle);
  const bool legend = ft.general().Quality >= 5;
  const auto* arrival = legend ? "eff_wujiang_shangchang_c" : coloursOf(ft.camp()).arrival;
  // An army without a leader has nothing to attach the effect to, so none is fetched.
  if (auto* effect = ft.mLeader ? CacheTempManager::Instance().GetResobj(arrival) : nullptr) {
    effect->setParent(ft.mLeader->node());
    effect->setPosition(glm::vec3(0));
    // The effect for legendary generals stays for 5 s, the plain one for 1.5 s.
    effect->add<HeroBirthEffect>().liftTime = legend ? 5 : 1.5f;
  }
  if (legend && ft.IsSelf()) say(ft, ft.general().PutInDes, ft.general().PutInVoice);
}

void BattleEvents::OnFormation_Reborn(Formation& ft) const {
  if (!isConfused(ft)) CheckRunEvent(ft, nullptr, Event::Reborn);
}

void BattleEvents::OnPassiveCheck(Formation& ft) const {
  if (isConfused(ft)) return;
  for (const auto event : {Event::AttackCount, Event::HPLow, Event::BeAttackCount, Event::HPLow})
    CheckRunEvent(ft, nullptr, event);
}

// Returns true if the army really falls, and false if a passive skill has reacted to
// Event::Failing. A confused army can't be saved in this way. The message is sent before this is
// decided, so its receivers can't take the army as lost.
bool BattleEvents::OnWarriorDeading(Formation& ft) const {
  if (ft.IsSelf()) MessageDispatcher::SendMessage(DispatcherName::UI_Battle_WarriorDead_front, ft.ID);
  return isConfused(ft) || !CheckRunEvent(ft, nullptr, Event::Failing).fired;
}

void BattleEvents::OnFormation_Fial(Formation& fallen) const {
  if (ownLegend(fallen) && fallen.mSoldierHpItem) fallen.mSoldierHpItem->ShowFail("");
}

void BattleEvents::OnWarriorDeaded(Formation& ft) const {
  if (auto* bar = ft.mSoldierHpItem.get()) {
    bar->Reset();
    bar->node().setActive(false);
    // Later events test this reference, so clearing it keeps them from changing a bar that has
    // been reset and hidden.
    ft.mSoldierHpItem = nullptr;
  }
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_WarriorDead);
  MessageDispatcher::SendMessage(DispatcherName::Page_BattleUI_ArmyFaildLog, Ref(ft));
}

void BattleEvents::OnDoSkilling_Fomation(Formation& ft, const SkillInfo& skill) const {
  // Normal attacks aren't announced, and neither are skills of an army without a bar. The passive
  // skills below don't depend on the bar.
  if ((skill.IsAnger() || skill.IsPassIve()) && ft.mSoldierHpItem) {
    ft.mSoldierHpItem->ShowSkillEffect(skill);
    MessageDispatcher::SendMessage(DispatcherName::Page_BattleUI_RunSkill, ft.ID);
    MessageDispatcher::SendMessage(DispatcherName::Page_BattleUI_SkillLog, SkillUse{ft, &skill});
  }
  if (skill.IsAnger() && !isConfused(ft)) {
    CheckRunEvent(ft, nullptr, Event::UseAnger);
    if (ownLegend(ft)) speak(ft.general().SkillVoice);
  }
  const int effect = skill.mSillConfig->EffectType;
  if (effect != 50 && effect != 60 && effect != 61) ++ft.Data.Attack;  // healing isn't an attack
}

// `num` is the signed change: negative for damage, positive for healing. The HP must already be
// changed, because the bar and CheckHP() work with the current value.
void BattleEvents::OnChange_FormationHP(Formation& ft, AttackResultType type, int num, Formation* src) const {
  const bool healed = type == AttackResultType::Treatment || num > 0;
  if (auto* bar = ft.mSoldierHpItem.get()) {
    // The attacker's name is added only for armies of the other side, and only if there is an
    // attacker; towers pass null.
    const auto by = !src || ft.IsSelf()
                        ? ""
                        : fmt::format("({})", LanguageManager::GetTextByKey(src->mSolFormatInfo->mBattleWarriorData->Name));
    // For the player's own armies only treatment is shown as a number; their losses are visible
    // just on the slider.
    if (num != 0 && (type == AttackResultType::Treatment || !ft.IsSelf())) bar->setHurtText(type, num, by);
    bar->setHpSlider(ft.attribute().CurrentHP(), ft.attribute().MaxHp());
  }
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_ArmyChange_Event, Ref(ft));
  ft.CheckHP();
  // `num` is negative for damage, so subtracting it raises the total: -120 adds 120. Only losses
  // of the other side are counted.
  if (!healed && !ft.IsSelf()) BattleManager::Instance->HurtSoldier -= num;
}

void BattleEvents::OnChange_FormationMP(Formation& ft) const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_ArmyMp_Event, Ref(ft));
}

void BattleEvents::OnChange_FormationBuffs(Formation& ft) const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_UpDataWarriorBuff_Event, Ref(ft));
}

// --- the whole battle

void BattleEvents::OnReadyFinished_Battlefield() const {
  MessageDispatcher::SendMessage(DispatcherName::UI_BattleField_OnReadyFinished);
}

// One of the player's legendary generals speaks for all, so that their voices don't overlap.
// Without any, the function must return before the random choice, which needs at least one entry.
void BattleEvents::OnBattleStarted() const {
  std::vector<Formation*> legends;
  for (const auto* group : BattleManager::Instance->GetOwnFightingList())
    if (group->formation && ownLegend(*group->formation)) legends.push_back(group->formation.get());
  if (legends.empty()) return;
  const auto& speaker = *legends[std::size_t(Util::Random(0, int(legends.size())))];
  say(speaker, speaker.general().PutInDes, speaker.general().PutInVoice);
}

// `num` is the signed change, so damage arrives as a negative number.
void BattleEvents::OnChange_TentHP(CitadelData& citade, int num) const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_ArmyHp_Event, CampHpChange{citade.mCamp, num});
}

void BattleEvents::NewBuffed_Global(const ConfigBuff& buff) const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_OnInspire, buff.Desc);
}
void BattleEvents::BuffedEnd_Global() const {
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_OnInspire, std::string());
}

// Inspire and Focus start their effect before the message is sent, so the UI finds it already in
// use. For other types only the message is sent.
void BattleEvents::OnUseing_SkillBaging(int combatType) const {
  auto& battle = *BattleManager::Instance;
  if (combatType == GlobalBuff::Inspire) battle.gPvxCtr->UseInspireBuff(combatType);
  if (combatType == GlobalBuff::Focus) battle.gFocus.UseFocusAttack(combatType);
  MessageDispatcher::SendMessage(DispatcherName::UI_Battle_UseBuff_Event, combatType);
}
