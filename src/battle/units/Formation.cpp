/*
 * Takes an army through its life on the field. Initialization() creates it in the birth state, and
 * JoinTheFight() adds the models and connects it to the battle's frame and physics signals. From
 * then on OnUpdate() runs the current state first, then the skills, then anger and buffs. clear()
 * cuts the signals and takes the army out of the battle, and AgainTheFight() brings it back with
 * full HP.
 */
#include "battle/units/Formation.h"

#include "app/AppMain.h"
#include "battle/control/BattleManager.h"
#include "battle/control/battle_kinds.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/FormationState.h"
#include "battle/units/PassiveEvents.h"
#include "battle/units/SkillManager.h"
#include "battle/units/Soldier.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/camp_colours.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"

using namespace Battle;

Formation::Formation() = default;
Formation::~Formation() = default;

Formation& Formation::Initialization(GroupInfo& group) {
  auto& formation = engine().activeScene().addChild("Formation_").add<Formation>();
  formation.ID = group.ID;
  // Must be set before go(), because the state is built from this army, and attribute(), general()
  // and camp() use the pointer without a check.
  formation.mSolFormatInfo = &group.soldierFormation;
  formation.go<FormationBirth>();
  return formation;
}

bool Formation::IsSelf() const { return mSolFormatInfo->mADCamp == BattleManager::Instance->gBattleInfo.gUserADCampType; }

void Formation::refreshHp() const {
  if (mSoldierHpItem) mSoldierHpItem->setHpSlider(attribute().CurrentHP(), attribute().MaxHp());
}

// Without a leader the result is the origin of the world, which callers can't tell from a real
// position.
glm::vec3 Formation::mFlockCenter() const { return mLeader ? mLeader->node().worldPosition() : glm::vec3(0); }

// --- entering and leaving the field

void Formation::JoinTheFight(const std::vector<Node*>& soldierObjs) {
  for (auto* figure : soldierObjs)
    if (figure) AddSoldier(*figure);
  SetIdle();
  joinFrames();

  if (camp() == BattleCamp::CampYellow && kindOf(BattleManager::Instance->GetBattleType()).attackerHasNoCamp) {
    const auto at = mFlockCenter();
    // Only z is replaced. Armies that start side by side keep their x and don't all head for one
    // point.
    mMandatoryPos = glm::vec3(at.x, at.y, 10);  // the defenders march to a point near the middle of the field
  }
  mEffSelected = CacheTempManager::Instance().GetResobj(coloursOf(camp()).ring);
  if (mEffSelected) mEffSelected->setParent(mLeader->node(), Keep::LocalPlace);
}

void Formation::AgainTheFight(Node* targetCitadel) {
  // The HP must be full before CheckHP() matches the number of soldiers to it and refreshHp()
  // shows it.
  attribute().SetCurrentHP(attribute().MaxHp());
  LookAtTargetRotation(mLeader->node());
  for (const auto& soldier : mSoldiers)
    if (soldier) soldier->Show();
  go<FormationBirth>();
  CheckHP();
  SetIdle();
  if (mSoldierHpItem) mSoldierHpItem->node().setActive(true);
  refreshHp();
  SetCitadel(targetCitadel);
  joinFrames();
}

void Formation::joinFrames() {
  // Anger recovery starts with a fresh second. clear() cuts both connections, so this must run
  // each time the army enters the field.
  agnerTime = 0;
  auto& battle = *BattleManager::Instance;
  frame_ = battle.mBattleOnUpdate.add(scope(), [this] { OnUpdate(); });
  step_ = battle.mBattleOnFixedUpdate.add(scope(), [this] { OnFixedUpdate(); });
}

void Formation::OnZero_HP() { BattleManager::Instance->gPvxCtr->SetToFailing(*this); }

void Formation::Die() {
  PlayAim("die");
  attribute().clearAnger();
  if (const auto& voice = general().DeadVoice; voice.size() > 1) MainManager::Music().Play(voice);
  // Clear() only removes the buff's visual effect. The buffs stay in the list, and clear() of the
  // army later calls RemoveAllBuff().
  for (const auto& buff : mBuffDataList)
    if (buff) buff->Clear();
}

void Formation::clear() {
  // The signals go first, so that no update reaches an army that is partly cleared.
  frame_.disconnect();
  step_.disconnect();
  for (const auto& soldier : mSoldiers)
    if (soldier) soldier->Hide();
  aimAtNothing();
  mSolFormatInfo->skillCtr->Clear();
  RemoveAllBuff();
  attribute().clear();
  attribute().clearAnger();
  // From here on BuffManager::end() leaves this army alone, because its attributes have already
  // been cleared.
  mSolFormatInfo->mIsWar = false;
  BattleManager::Instance->RemoveWarData(*this);
}

// --- state

// Changes the state. An army without soldiers can only change to Failing, Fail or Birth. After Fail, it can only change to Birth.
void Formation::SetFormationState(std::shared_ptr<FormationState> state) {
  const auto next = state->State();
  const bool fallen = gFormationSate && gFormationSate->State() == FState::Fail;
  const bool falls = next == FState::Failing || next == FState::Fail;
  // A refused change is dropped without notice. At 0 HP, for example, a request to march does
  // nothing, but Failing is accepted.
  if (next != FState::Birth && (fallen || (!alive() && !falls))) return;

  sent_ = {};
  gFormationSate = std::move(state);
  const auto entered = gFormationSate;  // keeps the state alive, because Enter() may replace it
  entered->Enter();
}

// Calls made before the general's model has loaded are dropped and not repeated later.
void Formation::PlayAim(const std::string& clip, bool cover) const {
  if (mLogic) mLogic->PlayAim(clip, cover);
}
void Formation::SetIdle(bool cover) const {
  if (mLogic) mLogic->PlayAim(mLogic->GetIdleName("stand"), cover);
}
void Formation::SetMove() const { PlayAim("run"); }
void Formation::SetFighting() const {
  // The hit is shown on the target army, so nothing happens if the target is a tower or a wall.
  if (mTargetObject && mTargetObject->mLogic) mTargetObject->mLogic->mBattleLogic.Hit();
}

void Formation::OnPauseGame() const {
  for (const auto& soldier : mSoldiers)
    if (soldier) soldier->OnPauseGame();
}
void Formation::OnResumeGame() const {
  for (const auto& soldier : mSoldiers)
    if (soldier) soldier->OnResumeGame();
}

// --- updates. They aren't called while the battle is paused.

bool Formation::fights() const {
  // Failing still counts as fighting here, so OnFixedUpdate() also asks for alive().
  const auto state = gFormationSate->State();
  return state != FState::Birth && state != FState::Fail;
}

void Formation::OnUpdate() {
  const auto state = gFormationSate;  // keeps the state alive, because Update() may replace it
  state->Update();
  mSolFormatInfo->skillCtr->OnUpdate();
  if (!fights()) return;

  agnerTime += float(engine().deltaTime());
  if (agnerTime >= 1) {
    // Gives one portion of anger per frame at most. If a long frame brings the time to 1.3
    // seconds, the extra 0.3 is dropped.
    agnerTime = 0;
    AddAgner(int(attribute().AngerRecovery()));
  }
  if (AppMain::mode != AppMode::Release && input().keyHeld(Key::Shift) && input().keyDown(Key::W)) AddAgner(10000);
  BuffMonitor();
}

void Formation::OnFixedUpdate() {
  for (const auto& soldier : mSoldiers)
    if (soldier) soldier->onUpdate();
  if (fights() && alive()) PassiveEvents::RunLoops(*this);
}

void Formation::onLateUpdate() {
  if (!mLeader || !BattleManager::Instance) return;
  // Compared in each frame, so a new selection needs no call to the army that was selected before.
  if (mEffSelected) mEffSelected->setActive(BattleManager::Instance->mSefFormation == this);
}

void Formation::AddAgner(int anger) {
  // Keeps a fallen army's anger as Die() left it, even if a gain arrives later.
  if (!alive()) return;
  attribute().setAnger(float(anger));
  BattleManager::Instance->mEvents.OnChange_FormationMP(*this);
}
