#pragma once
// One figure of an army. Soldiers only show it: they walk with the general, run at the enemy and swing at him, fall and
// rise with the army's HP. The general's own figure is the first; the army itself moves it.
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <vector>

#include "battle/view/AttackEffectControl.h"
#include "battle/view/PlayerAnimation.h"
#include "engine/component.h"
#include "engine/node.h"

class Formation;
struct PlayerInput;
class SoldierState;

enum class SState { None, Birth, Bereborn, Idle, Move, SoldierLineofDef, FindMove, Figthing, FindIdlePos, Fail };

class Soldier : public Component {
public:
  void Initialization(Formation& formation, Soldier* leader, int index);

  Ref<Formation> mFormation;
  Ref<Soldier> Leader;  // none of the leader himself
  int Index = 0;

  void SetState(std::shared_ptr<SoldierState> state);
  template <class State>
  void go() {
    SetState(std::make_shared<State>(*this));
  }
  SState State() const;
  bool IsFrozen() const { return State() == SState::Fail; }
  void onUpdate();  // each physics step

  Ref<Node> Target;                             // an enemy soldier, or a place at a wall
  glm::vec3 MoveTargetPoint{0};                 // where he goes
  glm::vec3 DefPos() const;                     // his place beside the general
  void walk(glm::vec3 to);                      // a step of it
  void LockTarget(int enemy, glm::vec3 place);  // of the soldiers whom his army fights; below 0 the wall, at this place
  void SetMovePos(glm::vec3 spot);              // a free one
  void tell(PlayerInput choice) const;          // the other player's client

  void PlayAnim(const std::string& clip, AnimationFinished finished = {}) { Anima.Play(clip, std::move(finished)); }
  void swing();
  void Show();  // on his place
  void Hide();
  void OnPauseGame() { Anima.setSpeed(0); }
  void OnResumeGame() { Anima.setSpeed(1); }

private:
  std::shared_ptr<SoldierState> state_;
  PlayerAnimation Anima;
  AttackEffectControl AttackCtrl;
  std::vector<std::string> atkList;
};
