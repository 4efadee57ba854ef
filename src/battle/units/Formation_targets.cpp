// Chooses the targets of an army, and moves the army to them.
#include <algorithm>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>

#include "app/ground_plane.h"
#include "app/random.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/PlayerLotation.h"
#include "battle/units/Soldier.h"
#include "battle/view/GameActorLogic.h"
#include "engine/engine.h"
#include "resources/MusicManager.h"

using namespace Battle;

// The setters below call this first, so that each of them leaves at most one kind of target
// behind.
void Formation::aimAtNothing() {
  mTargetObject = nullptr;
  mTargetBart = nullptr;
  mTargetCitadel = nullptr;
  mMandatoryPos.reset();
  Mandatory = false;
}

Node* Formation::building() const { return mTargetBart ? &mTargetBart->node() : mTargetCitadel.get(); }

void Formation::setTargetPos(Formation* targetObject, Bartizan* targetBart) {
  aimAtNothing();
  mTargetBart = targetBart;
  // If both are given, the tower wins. The parameters are plain pointers, so FormationUseSkill can
  // pass the army's present target although aimAtNothing() has just cleared the member.
  if (!targetBart) mTargetObject = targetObject;
  MainManager::Music().Play("Random_click_attack");
}

bool Formation::attacks(const Formation& enemy) const {
  const auto state = gFormationSate->State();
  // While an order is on its way to the fight server, mTargetObject may still be the previous
  // target, so it doesn't count.
  return mTargetObject == &enemy && !isOrdered() && (state == FState::Move || state == FState::Figthing);
}

void Formation::SetCitadel(Node* targetObject) {
  aimAtNothing();
  mTargetCitadel = targetObject;
}

void Formation::MandatoryPos(glm::vec3 point) {
  aimAtNothing();
  mMandatoryPos = point;
  Mandatory = true;
}

std::optional<glm::vec3> Formation::mTargetPos() const {
  if (mMandatoryPos) return mMandatoryPos;
  if (mTargetBart && mTargetBart->alive()) return mTargetBart->node().worldPosition();
  if (mTargetObject && mTargetObject->alive()) return mTargetObject->mFlockCenter();
  // A wall is a goal only while the other side has HP left. Without any goal, FormationMove
  // returns to idle.
  if (mTargetCitadel && BattleManager::Instance->GetArmyHP(opposite(camp())) > 0) return mTargetCitadel->worldPosition();
  return {};
}

bool Formation::hasOrder() const { return mMandatoryPos || (mTargetBart && mTargetBart->alive()); }
bool Formation::stopsForEnemies() const { return !mTargetObject && !mTargetBart && !Mandatory; }

Formation::Foe Formation::FindNearTarget() const {
  Foe nearest;
  float best = mLogic ? mLogic->hateRange : 0;
  for (const auto* group : BattleManager::Instance->GetArmyData(opposite(camp()))->mSoldierGroupList) {
    auto* enemy = group->formation.get();
    if (!enemy || !enemy->mLeader || !enemy->alive()) continue;
    const float distance = glm::distance(enemy->mFlockCenter(), mFlockCenter());
    // The search radius starts at hateRange and shrinks with each find. With a range of 10, an
    // enemy at exactly 10 is accepted if nothing was found before, a second one at 10 is skipped,
    // and one at 8 replaces the first.
    if (distance > best || (distance == best && nearest)) continue;
    nearest = {.army = enemy};
    best = distance;
  }
  for (const auto& tower : BattleManager::Instance->gCitadels.towers) {
    if (!tower || tower->mCamp == camp() || !tower->alive()) continue;
    const float distance = Util::DistanceNoY(tower->node().worldPosition(), mFlockCenter());
    // Towers are checked after the armies, so at equal distance the army stays the target.
    if (distance > best || (distance == best && nearest)) continue;
    nearest = {.tower = tower.get()};
    best = distance;
  }
  return nearest;
}

bool Formation::findGoal() {
  if (const auto foe = FindNearTarget()) {
    setTargetPos(foe.army, foe.tower);
  } else if (BattleManager::Instance->GetArmyHP(opposite(camp())) < 1) {
    // Leaves the army without a target, so that this method returns false and FormationIdle
    // searches again later.
    SetCitadel(nullptr);
  } else {
    const auto* wall = Util::RandomOf(BattleSceneConfig::Instance->walls(opposite(camp())));
    SetCitadel(wall ? wall->get() : nullptr);
  }
  return mTargetPos().has_value();
}

void Formation::OnLoseedTarget_Formation() {
  aimAtNothing();
  go<FormationIdle>();
}

// Returns true if the army is near enough to `goal`: near enough to attack if the target is an army or a building, otherwise
// within one metre. `slack` multiplies the allowed distance.
bool Formation::reaches(glm::vec3 goal, float slack) const {
  // The fighting states pass a slack of 1.5: with an attack distance of 4, the army marches until
  // it is within 4, but follows only beyond 6. This keeps it from switching between march and
  // fight at the edge.
  return Util::DistanceNoY(mFlockCenter(), goal) <= slack * (mTargetObject || building() ? mLogic->attackDistance : 1);
}

// Moves the army around obstacles, and past armies of its own side that are nearer to the goal. So several armies can surround an
// enemy.
void Formation::walk(glm::vec3 to) const {
  constexpr float room = 7;  // the army moves around armies of its own side within this distance
  constexpr float most = 2;  // maximum sideways movement per unit of forward movement
  const float step = rules().marchSpeed.value_or(attribute().Msp()) * float(engine().deltaTime());
  const auto here = mFlockCenter();
  // From here on, `to` is the next point on the way around obstacles, and distances are measured
  // to it instead of the final goal.
  to = BattleSceneConfig::Instance->obstacles.firstStep(here, to);
  const float left = Util::DistanceNoY(here, to);
  const auto ahead = left > 0 ? glm::vec3(to.x - here.x, 0, to.z - here.z) / left : glm::vec3(0);
  const glm::vec3 side(ahead.z, 0, -ahead.x);
  float aside = 0;
  for (const auto& other : BattleManager::Instance->FightingTroops(camp())) {
    if (!other || other == this) continue;
    const auto there = other->mFlockCenter();
    const float apart = Util::DistanceNoY(there, here);
    // Of two neighbours, only the one farther from the point gives way. One at 3.5 adds 0.5 away
    // from itself, which `most` doubles to 1, so the army moves as far sideways as forward.
    if (apart < room && Util::DistanceNoY(there, to) < left)
      aside += (glm::dot(here - there, side) < 0 ? -1.f : 1.f) * (1 - apart / room);
  }
  // Keeps the new point at least one metre ahead, so that the sideways part still counts close to
  // the goal.
  if (aside != 0) to = here + (ahead + side * std::clamp(aside * most, -most, most)) * std::max(left, 1.f);
  if (auto* follower = mLeader->node().get<PlayerLotation>()) follower->walk(to, step);
  else Util::WalkTo(mLeader->node(), to, step);
}
