#include "battle/units/FormationState.h"

#include <algorithm>

#include "app/ground_plane.h"
#include "battle/control/BattleManager.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle/units/SoldierState.h"
#include "engine/engine.h"

namespace {

float frameTime() { return float(engine().deltaTime()); }

// Returns the start value for an attack timer, so that the first attack follows half a second after the fight has begun.
float almostReady(float interval) { return std::max(interval - 0.5f, 0.f); }

// Seconds between checks that don't have to run in each frame.
constexpr float checkInterval = 0.5f;
bool checkIsDue(float& checkTime) {
  const bool due = checkTime > checkInterval;
  checkTime = (due ? 0 : checkTime) + frameTime();
  return due;
}

SkillManager& skills(const Formation& army) { return *army.mSolFormatInfo->skillCtr; }
bool confused(const Formation& army) { return army.mSolFormatInfo->IsConfusionIng; }

}  // namespace

void FormationIdle::Enter() {
  formationInstance.SetIdle();
  formationInstance.AllSoldierToState<SoldierIdle>();
}

void FormationIdle::Update() {
  auto& army = formationInstance;
  if (confused(army) || !army.canDecide()) return;
  if ((sinceSearch_ += frameTime()) < army.rules().searchInterval) return;
  sinceSearch_ = 0;
  if (army.hasOrder() || army.findGoal()) army.decide(FState::Move);
}

void FormationMove::Enter() {
  formationInstance.SetMove();
  formationInstance.AllSoldierToState<SoldierMove>();
}

void FormationMove::Update() {
  auto& army = formationInstance;
  for (auto* timer : {&moveSendCount, &moveFlush, &Forcecount}) *timer += frameTime();
  if (skills(army).IsSkilling()) return army.go<FormationUseSkill>();

  const auto goal = army.mTargetPos();
  const bool onTheWay = goal && !army.reaches(*goal);
  if (army.canDecide()) {
    if (!goal || confused(army) || (army.stopsForEnemies() && army.FindNearTarget())) return army.decide(FState::Idle);
    if (!onTheWay) return arrive();
    reportMarch();
  }
  if (onTheWay && moveFlush < army.rules().marchReportTimeout) army.walk(*goal);
}

void FormationMove::reportMarch() {
  if (moveSendCount < moveSendVal) return;
  moveSendCount = 0;
  formationInstance.sendInput(PlayerInput{InputType::MovePos}.AddKey("pos", frameTime() * Formation::marchSpeedBetweenPlayers));
}

void FormationMove::arrive() {
  auto& army = formationInstance;
  if (army.mTargetObject && Forcecount < army.rules().minimumMarch) return;
  army.decide(army.hasOrder() && !army.building() ? FState::Idle : FState::Figthing);
}

void FormationFighting::Enter() {
  auto& army = formationInstance;
  army.SetIdle(false);
  army.SetFighting();
  army.AllSoldierToState<SoldierLineofDef>();
  Asp = army.attribute().Asp();
  mNowAttackCD = almostReady(Asp);
}

void FormationFighting::Update() {
  auto& army = formationInstance;
  const auto* enemy = army.mTargetObject.get();
  if (!enemy) return army.decide(FState::Move);  // the player has sent the army to a building or a point on the ground
  if (army.canDecide()) {
    if (confused(army)) return army.decide(FState::Idle);
    if (enemy->alive() && !army.reaches(enemy->mFlockCenter(), 1.5f)) return army.decide(FState::Move);  // follows the enemy
  }
  if (enemy->alive() && !isPause) attack();
  checkTarget();
}

bool FormationFighting::attackIsDue() {
  mNowAttackCD += frameTime();
  if (mNowAttackCD < Asp || !formationInstance.alive()) return false;
  mNowAttackCD = 0;
  return true;
}

void FormationFighting::attack() {
  if (attackIsDue() && !skills(formationInstance).IsSkilling()) strike();
}

// Makes a normal attack. If the computer controls the army, and the army's anger skill is ready and has a target, uses this skill
// instead. For other armies, the player or AutoBuattleAI decides when to use this skill.
void FormationFighting::strike() const {
  const auto& army = formationInstance;
  const auto* anger = skills(army).GetAngerSkillInfo();
  const bool casts = army.mSolFormatInfo->IsAI() && !army.mSolFormatInfo->IsSilent && army.attribute().IsAngerFull();
  if (casts && anger && anger->IsIdle() && skills(army).UseSkill(anger->ID)) return;
  skills(army).UseDefultSkill();
}

// If the enemy has fallen, stops the attacks. At the next check, the army looks for a new target.
void FormationFighting::checkTarget() {
  auto& army = formationInstance;
  if (!checkIsDue(checkTime)) return;
  if (isPause) return army.decide(FState::Idle);
  isPause = !army.mTargetObject->alive() && !skills(army).IsSkilling();
  if (isPause) army.AllSoldierToState<SoldierIdle>();
}

// Attacks immediately, because the message that starts the duel arrives with a delay.
void FormationDuel::Enter() {
  FormationFighting::Enter();
  mNowAttackCD = Asp + 1;
}

void FormationDuel::attack() {
  Asp = formationInstance.attribute().Asp();
  if (!attackIsDue()) return;
  formationInstance.SetFighting();
  strike();
}

void FormationDuel::checkTarget() {
  if (!formationInstance.mTargetObject->alive()) formationInstance.decide(FState::Idle);
}

void FormationAttackCity::Enter() {
  auto& army = formationInstance;
  if (const auto* building = army.building()) Util::LookTarget(army.mLeader->node(), building->worldPosition());
  army.SetIdle();
  army.AllSoldierToState<SoldierFindMove>();
  mNowAttackCD = almostReady(army.attribute().Asp());
}

void FormationAttackCity::Update() {
  auto& army = formationInstance;
  const auto* building = army.building();
  if (!building || (army.canDecide() && !army.reaches(building->worldPosition(), 1.5f)))
    return army.decide(FState::Move);  // the player has chosen another target
  if ((confused(army) && army.canDecide()) || !army.mTargetPos()) return army.decide(FState::Idle);
  mNowAttackCD += frameTime();
  if (mNowAttackCD < army.attribute().Asp() || !army.alive()) return;
  mNowAttackCD = 0;
  if (army.canDecide() && army.stopsForEnemies() && army.FindNearTarget()) army.decide(FState::Idle);
  else skills(army).UseDefultSkill();
}

void FormationUseSkill::Enter() {
  formationInstance.SetIdle();
  formationInstance.SetFighting();
}

void FormationUseSkill::Update() {
  auto& army = formationInstance;
  if (!checkIsDue(checkTime) || skills(army).IsSkilling()) return;
  if (army.mTargetObject) army.setTargetPos(army.mTargetObject.get());
  else if (!army.hasOrder()) return army.decide(FState::Idle);
  army.go<FormationMove>();
}

void FormationFailing::Enter() {
  auto& army = formationInstance;
  auto& battle = *BattleManager::Instance;
  army.PlayAim("idle", false);
  const bool ambush = battle.BuffCtr.IsHaveAmbush(army);
  // The owner's client decides if the army falls. The other client waits longer, because the owner's may be interrupted.
  if (army.rules().betweenPlayers && (ambush || PassiveEvents::canRevive(army)))
    patience_ = !army.canDecide() ? 15 : army.mSolFormatInfo->IsCanRecovery ? 3 : 0;
  if (!army.canDecide()) return;
  const bool falls = battle.mEvents.OnWarriorDeading(army);
  if (ambush) return battle.BuffCtr.ExecuteAmbush(army);
  if (!falls) return;
  patience_ = 0;
  army.decide(FState::Fail);
}

void FormationFailing::Update() {
  waited_ += frameTime();
  if (!checkIsDue(checkTime)) return;
  auto& army = formationInstance;
  if (army.alive()) {  // a skill or a buff has revived the army
    army.go<FormationIdle>();
    if (isReborn) BattleManager::Instance->mEvents.OnFormation_Reborn(army);
    return;
  }
  if (skills(army).IsSkilling() || skills(army).waiting()) return void(waited_ = 0);
  if (waited_ < patience_) return;
  if (army.canDecide()) army.decide(FState::Fail);
  else army.go<FormationFail>();
}

void FormationFail::Enter() {
  formationInstance.attribute().SetCurrentHP(0);  // in battles between players, healing may have arrived too late
  formationInstance.Die();
  engine().scheduler.after(formationInstance.scope(), 1, [army = &formationInstance] {
    if (!BattleManager::Instance) return;  // the player has left the battle
    army->clear();
    BattleManager::Instance->mEvents.OnWarriorDeaded(*army);
  });
}
