/*
 * Ties a soldier's model, animations and attack effects to the state object that drives him.
 * Initialization() must run before onUpdate(), because it sets the first state. In each step the
 * animation advances first, then the state acts through walk(), swing() or go().
 */
#include "battle/units/Soldier.h"

#include "app/ground_plane.h"
#include "app/random.h"
#include "battle/control/SyncManager.h"
#include "battle/units/Formation.h"
#include "battle/units/SoldierState.h"
#include "engine/engine.h"
#include "engine/world/animator.h"

void Soldier::Initialization(Formation& formation, Soldier* leader, int index) {
  mFormation = formation;
  Leader = leader;
  Index = index;
  Anima.Init(node().getBelow<world::Animator>());
  AttackCtrl.Init(*this);
  atkList = Anima.GetRangName("atk");
  go<SoldierBirth>();
}

void Soldier::SetState(std::shared_ptr<SoldierState> state) {
  // Stored before Enter() runs, so State() already reports the new state there.
  state_ = std::move(state);
  state_->Enter();
}

SState Soldier::State() const { return state_ ? state_->State() : SState::None; }

void Soldier::onUpdate() {
  Anima.Updata();
  const auto state = state_;  // keeps the state alive, because Update() may replace it
  state->Update();
}

// The formation points are relative to the general, so his rotation turns the whole formation. The
// general uses his own node.
glm::vec3 Soldier::DefPos() const {
  const auto& general = (Leader ? *Leader : *this).node();
  return general.toWorld() * glm::vec4(mFormation->FormationPoints[std::size_t(Index)], 1);
}

void Soldier::walk(glm::vec3 to) { Util::WalkTo(node(), to, mFormation->attribute().Msp() * float(Engine::fixedDeltaTime)); }

void Soldier::LockTarget(int enemy, glm::vec3 place) {
  const auto* army = mFormation->mTargetObject.get();
  if (enemy < 0) {
    Target = mFormation->building();
    MoveTargetPoint = place;
  } else if (army && enemy < int(army->mSoldiers.size())) {
    // MoveTargetPoint is left alone here, because SoldierFindMove::Update() follows the moving
    // enemy. An index beyond the enemy's soldiers keeps the old target.
    Target = army->mSoldiers[std::size_t(enemy)]->node();
  }
}

void Soldier::SetMovePos(glm::vec3 spot) { state_->SetFindMove(spot); }

void Soldier::sendInput(PlayerInput choice) const { mFormation->sendInput(choice.AddKey("soldierIndex", Index)); }

void Soldier::swing() {
  if (Target) Util::LookTarget(node(), Target->worldPosition());
  const auto clip = atkList.size() < 2 ? "atk1" : atkList[std::size_t(Util::Random(0, int(atkList.size())))];
  PlayAnim(clip, [this](const std::string&) { PlayAnim("idle"); });
  AttackCtrl.Play();
}

void Soldier::Show() {
  node().setActive(true);
  // The general stays where he is, since his position does not derive from another soldier.
  if (Leader) node().setWorldPosition(DefPos());
}
void Soldier::Hide() { node().setActive(false); }
