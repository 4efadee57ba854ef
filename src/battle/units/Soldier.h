#pragma once
// Model of one soldier. Soldiers only illustrate the fight: they follow the general, run to the enemy and attack, and fall
// or rise with the army's HP. The first soldier is the general. Formation moves him.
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
  Ref<Soldier> Leader;  // null for the leader
  int Index = 0;

  void SetState(std::shared_ptr<SoldierState> state);
  template <class State>
  void go() {
    SetState(std::make_shared<State>(*this));
  }
  SState State() const;
  bool IsFrozen() const { return State() == SState::Fail; }
  void onUpdate();  // call once per physics step

  Ref<Node> Target;              // an enemy soldier, or a place at a wall
  glm::vec3 MoveTargetPoint{0};  // where the soldier goes
  glm::vec3 DefPos() const;      // place beside the general
  void walk(glm::vec3 to);       // moves the soldier one step
  // `enemy`: index of an enemy soldier. If it is negative, the soldier goes to the wall at `place`.
  void LockTarget(int enemy, glm::vec3 place);
  void SetMovePos(glm::vec3 spot);           // sends the soldier to a free place
  void sendInput(PlayerInput choice) const;  // sends a choice to the other player's client

  void PlayAnim(const std::string& clip, AnimationFinished finished = {}) { Anima.Play(clip, std::move(finished)); }
  void swing();
  void Show();  // puts the soldier beside the general
  void Hide();
  void OnPauseGame() { Anima.setSpeed(0); }
  void OnResumeGame() { Anima.setSpeed(1); }

private:
  std::shared_ptr<SoldierState> state_;
  PlayerAnimation Anima;
  AttackEffectControl AttackCtrl;
  std::vector<std::string> atkList;
};
