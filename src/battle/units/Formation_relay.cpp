// Decisions about armies in battles between players. The client of the army's owner makes each decision, and sends it to the
// fight server. Both clients apply the decision when the server returns it (SyncManager.cpp).
#include <algorithm>
#include <glm/gtc/quaternion.hpp>

#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "battle/units/PlayerLotation.h"
#include "battle/units/Soldier.h"
#include "engine/engine.h"

using namespace Battle;

const FightRules& Formation::rules() const { return BattleManager::Instance->gPvxCtr->rules; }
bool Formation::canDecide() const { return !rules().betweenPlayers || IsSelf(); }

void Formation::sendInput(const PlayerInput& input) const {
  if (rules().betweenPlayers && IsSelf()) BattleManager::Instance->SyncCtr.SendInput(ID, input);
}

bool Formation::isOrdered() const { return mOrdersOnTheWay > 0 && engine().time() < orderEnd_; }

// A decision would reach the fight server after the player's order, and would replace it. Only the army's fall can't wait.
void Formation::decide(FState next) {
  if (!isOrdered() || next == FState::Fail) change(next);
}

void Formation::change(FState next) {
  if (!rules().betweenPlayers) {
    switch (next) {
      case FState::Move: return go<FormationMove>();
      case FState::Figthing: return building() ? go<FormationAttackCity>() : go<FormationFighting>();
      case FState::Fail: return go<FormationFail>();
      default: return OnLoseedTarget_Formation();
    }
  }
  if (!IsSelf()) return;
  constexpr double resendAfter = 3;  // seconds; on a slow line, a repeated order would interrupt the army
  const Decision decision{next, mTargetObject.get(), mTargetCitadel.get()};
  if (decision == sent_ && engine().time() < sentAt_ + resendAfter) return;
  sent_ = decision;
  sentAt_ = engine().time();

  const auto& sync = BattleManager::Instance->SyncCtr;
  const auto& walls = BattleSceneConfig::Instance->walls(opposite(camp()));
  switch (next) {
    case FState::Move:
      if (mTargetObject) return sendOrder(PlayerInput{InputType::LockTarget}.AddKey("target", mTargetObject->ID));
      return sendOrder(
          PlayerInput{InputType::LockCity}.AddKey("wallId", std::ranges::find(walls, mTargetCitadel) - walls.begin()));
    case FState::Figthing: return sendArrival();
    case FState::Fail: return sync.SendState(ID, PlayerState::Fail);
    default:
      if (mTargetObject && gFormationSate->State() == FState::Figthing) return sendInput({InputType::UnLockTarget});
      return sync.SendState(ID, PlayerState::Idle);
  }
}

void Formation::order(const Formation& enemy) {
  if (!IsSelf()) return;
  sent_ = {};  // if the player then chooses the previous target again, this decision must be sent again
  sendOrder(PlayerInput{InputType::LockTarget}.AddKey("target", enemy.ID));
}

void Formation::sendOrder(const PlayerInput& input) {
  constexpr double longestOrder = 5;  // seconds
  mOrdersOnTheWay = isOrdered() ? mOrdersOnTheWay + 1 : 1;
  orderEnd_ = engine().time() + longestOrder;
  sendInput(input);
}

// Reports to the fight server that the army has reached its target, and where it stops.
void Formation::sendArrival() const {
  if (!mTargetCitadel) {
    sendInput(PlayerInput{InputType::ForcePos}.AddKey("pos", mFlockCenter()));
    return BattleManager::Instance->SyncCtr.SendState(ID, PlayerState::Fighting);
  }
  auto& general = mLeader->node();
  const auto ahead =
      mFlockCenter() + general.worldRotation() * glm::vec3(0, 0, marchSpeedBetweenPlayers * float(engine().deltaTime()));
  if (auto* follower = general.get<PlayerLotation>()) follower->SetNextPos(ahead);
  sendInput(PlayerInput{InputType::AttackWall}.AddKey("pos", ahead));
}

void Formation::SendBuff(const Formations& needHurt, int buffId, BuffMountType type) {
  if (const auto armies = receivers(needHurt, type); !armies.empty()) sendToArmies(InputType::TiggerBuff, armies, buffId);
}

void Formation::SendDispelBuffByType(int type) { sendToArmies(InputType::DispelBuff, {this}, type); }

void Formation::sendToArmies(InputType what, const Formations& armies, int value) const {
  std::string subject;
  for (const auto* army : armies) subject += fmt::format("{}_", army->ID);
  sendInput(PlayerInput{what}.AddKey("camp", int(armies.front()->camp())).AddKey("subject", subject).AddKey("buffId", value));
}
