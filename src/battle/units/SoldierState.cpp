/*
 * Implements how soldiers march, line up, run to a target, fight, fall and rise again. In a fight
 * the path leads from SoldierLineofDef to SoldierFindMove and, at a suitable position, to
 * SoldierFighting. The side that may decide draws the random places and targets and sends them
 * out; the other side takes them over through LockTarget() and SetMovePos(). Timers advance by the
 * fixed physics step, so Update() must run once per step.
 */
#include "battle/units/SoldierState.h"

#include "app/ground_plane.h"
#include "app/random.h"
#include "battle/control/BattleManager.h"
#include "battle/units/FormationState.h"
#include "battle/view/GameActorLogic.h"
#include "engine/engine.h"

namespace {

constexpr float step = float(Engine::fixedDeltaTime);

// Returns a position at the wall or tower that the army attacks.
glm::vec3 wallPoint(const Formation& army) {
  // The army must have a building as its target. If the camp data, the building's entry or its
  // points are missing, the building's own position is used.
  const auto& wall = *army.building();
  const auto* camp = BattleManager::Instance->GetCitadelDataByCamp(opposite(army.camp()));
  const auto* place = camp ? camp->GetBuildInfo(wall.name) : nullptr;
  const auto* point = place ? Util::RandomOf(place->LineDef) : nullptr;
  return point ? Util::GetRandomPos(*point, 2) : wall.worldPosition();
}

// Returns the soldier's position in a line behind the general, with a small random offset.
glm::vec3 linePoint(const Soldier& soldier) {
  constexpr int places = 5;
  const auto& general = soldier.Leader->node();
  const auto rotation = general.worldRotation();
  // The line lies 1 unit behind the general and reaches 5 units to each side. Soldiers 2 and 7
  // share place 2, because 7 % 5 = 2, and the random offset separates them.
  const auto centre = general.worldPosition() - rotation * glm::vec3(0, 0, 1), right = rotation * glm::vec3(5, 0, 0);
  return Util::GetRandomPos(Util::GetLinePoss(centre - right, centre + right, places)[std::size_t(soldier.Index % places)], 1);
}

float wayLeft(const Soldier& soldier) { return Util::DistanceNoY(soldier.node().worldPosition(), soldier.MoveTargetPoint); }

bool isFree(glm::vec3 spot) { return !BattleManager::Instance->GetGeneralByPos(spot, nullptr); }

glm::vec3 spotAround(glm::vec3 centre) {
  const auto draw = [&] { return Util::GetRandomPos(centre, Util::Random(1.5f, 3.f)); };
  const auto spot = draw();
  // The second draw is not checked here. SoldierFindMove::arrive() tests the position when the
  // soldier gets there.
  return isFree(spot) ? spot : draw();
}

}  // namespace

void SoldierMove::Update() {
  constexpr float near = 1;
  const auto place = soldierInstance.DefPos();
  // The general has no leader and is skipped, because Formation moves him. Others rest while they
  // are within 1 unit of their place.
  if (soldierInstance.Leader && glm::distance(soldierInstance.node().worldPosition(), place) > near) soldierInstance.walk(place);
}

void SoldierLineofDef::Enter() {
  soldierInstance.PlayAnim("run");
  const auto place = soldierInstance.MoveTargetPoint = linePoint(soldierInstance);
  const auto text = fmt::format("{},{},{}", place.x, place.y, place.z);
  soldierInstance.sendInput(PlayerInput{InputType::LockLineDef}.AddKey("pos", text));
}

void SoldierLineofDef::Update() {
  if (wayLeft(soldierInstance) <= 1) soldierInstance.go<SoldierFindMove>();
  else soldierInstance.walk(soldierInstance.MoveTargetPoint);
}

void SoldierFindMove::Enter() {
  soldierInstance.PlayAnim("run");
  const auto& army = *soldierInstance.mFormation;
  if (!army.canDecide()) return;
  PlayerInput choice{InputType::SoldierLockTarget};
  if (const auto* enemy = army.mTargetObject.get()) {
    // Without a living enemy no target is chosen, and the soldier stays in this state.
    if (!enemy->alive()) return;
    const int index = Util::Random(0, int(enemy->mSoldiers.size()));
    soldierInstance.LockTarget(index, {});
    soldierInstance.sendInput(choice.AddKey("targetIndex", index).AddKey("target", enemy->ID));
  } else if (army.building()) {
    const auto place = wallPoint(army);
    soldierInstance.LockTarget(-1, place);
    soldierInstance.sendInput(choice.AddKey("pos", place).AddKey("targetIndex", -1));
  }
}

void SoldierFindMove::Update() {
  const auto& army = *soldierInstance.mFormation;
  if (!soldierInstance.Target) return;
  // An enemy soldier moves, so the destination is renewed in each step. A building keeps the place
  // given to LockTarget(), and a replacement spot must not be overwritten, hence the check of
  // approaching_.
  if (approaching_ && army.mTargetObject) soldierInstance.MoveTargetPoint = soldierInstance.Target->worldPosition();
  // On the way to the target, the attack distance is close enough. A replacement spot has to be
  // reached almost exactly.
  const float reach = approaching_ && army.mLogic ? army.mLogic->attackDistance : 0.2f;
  if (wayLeft(soldierInstance) <= reach) arrive();
  else soldierInstance.walk(soldierInstance.MoveTargetPoint);
}

void SoldierFindMove::arrive() {
  const auto& army = *soldierInstance.mFormation;
  const bool chooses = army.canDecide();
  if (!chooses && !approaching_) return;  // waits until the client of the army's owner lets the soldier fight
  // The deciding side gives up the search after three replacement spots. If each position is
  // occupied, tries_ falls from 3 to 0 on the first three arrivals, and on the fourth the soldier
  // fights where he stands.
  if (isFree(soldierInstance.node().worldPosition()) || (chooses && tries_ == 0)) {
    soldierInstance.sendInput({InputType::SoldierToFigthing});
    soldierInstance.go<SoldierFighting>();
  } else if (chooses) {
    --tries_;
    // Around an army, each new search starts from the last spot, since SetFindMove() stores it in
    // MoveTargetPoint. The soldier can therefore drift further from his target.
    const auto spot =
        army.rules().betweenPlayers && army.mTargetCitadel ? wallPoint(army) : spotAround(soldierInstance.MoveTargetPoint);
    SetFindMove(spot);
    soldierInstance.sendInput(PlayerInput{InputType::FindIdlePos}.AddKey("pos", spot));
  }
}

void SoldierFindMove::SetFindMove(glm::vec3 spot) {
  approaching_ = false;
  soldierInstance.MoveTargetPoint = spot;
}

void SoldierFighting::Enter() {
  soldierInstance.PlayAnim("idle");
  // Makes the first swing come after soldiersFirstAttack seconds. With 0.5, the counter starts at
  // 1.5 and reaches 2 after half a second; later swings follow every 2 seconds.
  mNowAttackCD = asp - soldierInstance.mFormation->rules().soldiersFirstAttack;
}

void SoldierFighting::Update() {
  mNowAttackCD += step;
  if (mNowAttackCD < asp) return;
  mNowAttackCD = 0;
  soldierInstance.swing();
}

void SoldierFail::Update() {
  constexpr float lies = 2;
  // The first test stops the counter once the time is over, so Hide() is called just once.
  if (lain_ < lies && (lain_ += step) >= lies) soldierInstance.Hide();
}

void SoldierBereborn::Enter() {
  soldierInstance.Show();
  soldierInstance.PlayAnim("idle");
}

void SoldierBereborn::Update() {
  if ((stood_ += step) < 1) return;
  switch (soldierInstance.mFormation->CurrentState()->State()) {
    case FState::Idle: return soldierInstance.go<SoldierIdle>();
    case FState::Move: return soldierInstance.go<SoldierMove>();
    case FState::Figthing: return soldierInstance.go<SoldierFindMove>();
    // In other army states the soldier keeps standing, and the state is checked again in each
    // step.
    default: return;
  }
}
