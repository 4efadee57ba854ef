// Visible soldiers of an army. Their number shows how many HP the army has left.
#include <cmath>
#include <glm/gtc/quaternion.hpp>

#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/SoldierState.h"
#include "battle/view/GameActorLogic.h"
#include "engine/world/collider.h"

void Formation::AddSoldier(Node& ob) {
  const float height = mLogic ? mLogic->CharaHight() : 2;
  ob.getOrAdd<world::Collider>().size = {2, height, 2};
  ob.setParent(node());

  auto& soldier = ob.getOrAdd<Soldier>();
  if (!mLeader) LookAtTargetRotation(ob);
  FormationPoints.push_back(mLeader ? mLeader->node().toLocal(ob.worldPosition()) : glm::vec3(0));
  soldier.Initialization(*this, mLeader.get(), int(mSoldiers.size()));
  if (!mLeader) mLeader = soldier;
  mSoldiers.emplace_back(soldier);
}

void Formation::LookAtTargetRotation(Node& ob) const {
  const float yaw = camp() == Battle::BattleCamp::CampBlue ? 180.f : 0.f;
  ob.setRotation(glm::angleAxis(glm::radians(yaw), glm::vec3(0, 1, 0)));
}

// Lets soldiers fall or stand up again, so that their number shows the army's HP: at 35 %, up to four soldiers stand. The general
// counts as one of them, but only falls with the whole army.
void Formation::CheckHP() {
  const int standing = int(std::ceil(attribute().HpPer() * 10));
  const bool fallen = gFormationSate->State() == FState::Fail;
  for (const auto& soldier : mSoldiers) {
    if (!soldier || !soldier->Leader) continue;
    if (soldier->Index >= standing && !soldier->IsFrozen()) soldier->go<SoldierFail>();
    if (soldier->Index < standing && soldier->IsFrozen() && !fallen) soldier->go<SoldierBereborn>();
  }
}
