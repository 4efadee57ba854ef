#pragma once
// One figure of an army. Soldiers only show it: they walk with the general, run at the enemy and swing at him, fall and
// rise with the army's HP. The general's own figure is the first; the army itself moves it.
#include <glm/vec3.hpp>
#include <memory>
#include <optional>
#include <string>

#include "engine/component.h"
#include "engine/node.h"
#include "engine/signal.h"

class Formation;
class SoldierState;

enum class SState { None, Birth, Bereborn, Idle, Move, SoldierLineofDef, FindMove, Figthing, FindIdlePos, Fail };

struct TargetInfo {
  Ref<Node> Target;  // a soldier, or a place at a wall; none gives nothing to look at
};

class Soldier : public Component {
public:
  void Initialization(Formation& formation, Soldier* leader, int index);

  Ref<Formation> mFormation;
  Ref<Soldier> Leader;  // none of the leader himself
  int Index = 0;

  void SetState(std::shared_ptr<SoldierState> state);
  SState State() const;
  bool IsFrozen() const { return State() == SState::Fail; }

  std::optional<TargetInfo> targetInfo;
  glm::vec3 MoveTargetPoint{0};
  void SetMovePos(glm::vec3 point);  // as the other player's client tells
  glm::vec3 DefPos() const;          // his place beside the general

  void onEvent();  // follows the army's steps
  void clear();    // and no longer
  void Show();
  void Hide();
  void OnPauseGame();
  void OnResumeGame();

private:
  std::shared_ptr<SoldierState> state_;
  Connection steps_;

  void onUpdate();
};
