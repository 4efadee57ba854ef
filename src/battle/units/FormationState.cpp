#include "battle/units/FormationState.h"

#include <algorithm>

#include "app/ground_plane.h"
#include "battle/control/BattleManager.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "battle/units/SoldierState.h"
#include "battle/view/GameActorLogic.h"
#include "engine/engine.h"

namespace {

float frameTime() { return float(engine().deltaTime()); }

// The first blow falls soon after an army has arrived, whatever time it takes between two.
float almostReady(float interval) { return std::max(interval - 0.5f, 0.f); }

SkillManager& skills(const Formation& army) { return *army.mSolFormatInfo->skillCtr; }
bool confused(const Formation& army) { return army.mSolFormatInfo->IsConfusionIng; }

}  // namespace

void FormationIdle::Enter() {
  formationInstance.SetIdle();
  formationInstance.AllSoldierToState<SoldierIdle>();
}

void FormationIdle::Update() {
  auto& army = formationInstance;
  if (!confused(army) && army.decides() && (army.mTargetPos() || army.findGoal())) army.decide(FState::Move);
}

void FormationMove::Enter() {
  formationInstance.SetMove();
  formationInstance.AllSoldierToState<SoldierMove>();
}

void FormationMove::Update() {
  auto& army = formationInstance;
  if (skills(army).IsSkilling()) return army.go<FormationUseSkill>();
  const auto goal = army.mTargetPos();
  if (!army.decides()) return goal && hearsSteps() ? army.walk(*goal) : void();

  auto* enemy = army.heedsEnemies() ? army.FindNearTarget() : nullptr;
  if (confused(army)) {
    army.decide(FState::Idle);
  } else if (enemy) {
    army.setTargetPos(enemy);
    army.decide(FState::Move);
  } else if (goal && !army.reaches(*goal)) {
    army.walk(*goal);
    tellSteps();
  } else {
    const bool strikes = goal && (army.mTargetObject || army.mTargetCitadel);
    army.decide(strikes ? FState::Figthing : FState::Idle);
  }
}

// The other player's client hears of it twice a second, and stops when it doesn't.
void FormationMove::tellSteps() {
  const float time = frameTime();
  if (!formationInstance.relayed() || (passed_ += time) < 0.5f) return;
  passed_ = 0;
  formationInstance.tell(PlayerInput{InputType::MovePos}.AddKey("pos", time * formationInstance.attribute().Msp()));
}
bool FormationMove::hearsSteps() { return (passed_ += frameTime()) < 0.75f; }

void FormationFighting::Enter() {
  formationInstance.SetIdle();
  formationInstance.AllSoldierToState<SoldierLineofDef>();
  if (auto* enemy = formationInstance.mTargetObject.get(); enemy && enemy->mLogic) enemy->mLogic->mBattleLogic.Hit();
  Asp = formationInstance.attribute().Asp();
  mNowAttackCD = almostReady(Asp);
}

void FormationFighting::Update() {
  auto& army = formationInstance;
  auto* enemy = army.mTargetObject.get();
  if (confused(army) && army.decides()) return army.decide(FState::Idle);
  if (!enemy || !army.reaches(enemy->mFlockCenter(), 1.5f)) return army.decide(FState::Move);  // sent elsewhere, or after it
  if (enemy->alive()) return attack();
  if (skills(army).IsSkilling()) return;
  if (sinceFallen_ == 0) army.AllSoldierToState<SoldierIdle>();
  if ((sinceFallen_ += frameTime()) >= 0.5f) army.decide(FState::Idle);
}

// The computer casts the anger skill as soon as it can; players do it themselves.
void FormationFighting::attack() {
  mNowAttackCD += frameTime();
  auto& army = formationInstance;
  if (mNowAttackCD < Asp || !army.alive()) return;
  mNowAttackCD = 0;
  if (skills(army).IsSkilling()) return;
  const auto* anger = skills(army).GetAngerSkillInfo();
  const bool casts = army.mSolFormatInfo->IsAI() && !army.mSolFormatInfo->IsSilent && army.attribute().IsAngerFull();
  if (casts && anger && anger->IsIdle()) skills(army).UseSkill(anger->ID);
  else skills(army).UseDefultSkill();
}

void FormationAttackCity::Enter() {
  auto& army = formationInstance;
  if (army.mTargetCitadel) Util::LookTarget(army.mLeader->node(), army.mTargetCitadel->worldPosition());
  army.SetIdle();
  army.AllSoldierToState<SoldierFindMove>();
  mNowAttackCD = almostReady(army.attribute().Asp());
}

void FormationAttackCity::Update() {
  auto& army = formationInstance;
  if (!army.mTargetCitadel) return army.decide(FState::Move);  // the player sends it elsewhere
  if ((confused(army) && army.decides()) || !army.mTargetPos()) return army.decide(FState::Idle);
  mNowAttackCD += frameTime();
  if (mNowAttackCD < army.attribute().Asp() || !army.alive()) return;
  mNowAttackCD = 0;
  if (auto* enemy = army.decides() ? army.FindNearTarget() : nullptr) {
    army.setTargetPos(enemy);
    army.decide(FState::Move);
  } else {
    skills(army).UseDefultSkill();
  }
}

void FormationUseSkill::Enter() { formationInstance.SetIdle(); }

void FormationUseSkill::Update() {
  if ((stood_ += frameTime()) < 0.5f || skills(formationInstance).IsSkilling() || !formationInstance.alive()) return;
  formationInstance.go<FormationMove>();
}

void FormationFailing::Enter() {
  auto& army = formationInstance;
  auto& battle = *BattleManager::Instance;
  army.SetIdle();
  if (!army.decides()) return;
  const bool falls = battle.mEvents.OnWarriorDeading(army);
  if (battle.BuffCtr.IsHaveAmbush(army)) battle.BuffCtr.ExecuteAmbush(army);
  else if (falls) army.decide(FState::Fail);
}

void FormationFailing::Update() {
  if ((checkTime += frameTime()) < 0.5f) return;
  checkTime = 0;
  auto& army = formationInstance;
  if (army.alive()) return army.go<FormationIdle>();  // it was saved
  if (skills(army).IsSkilling() || skills(army).waiting()) return;
  if (army.decides()) army.decide(FState::Fail);
  else army.go<FormationFail>();
}

void FormationFail::Enter() {
  formationInstance.Die();
  engine().scheduler.after(formationInstance.scope(), 1, [army = &formationInstance] {
    if (!BattleManager::Instance) return;  // it has been left
    army->clear();
    BattleManager::Instance->mEvents.OnWarriorDeaded(*army);
  });
}
