#pragma once
// Model of one soldier. Soldiers only illustrate the fight: they have no HP, and their number shows how much HP the army has
// left. The first soldier of an army is the general himself. Formation moves him.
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
  Ref<Soldier> Leader;  // the general; null if this soldier is the general
  int Index = 0;

  void SetState(std::shared_ptr<SoldierState> state);
  template <class State>
  void go() {
    SetState(std::make_shared<State>(*this));
  }
  SState State() const;
  bool IsFrozen() const { return State() == SState::Fail; }
  void onUpdate();  // call once per physics step

  Ref<Node> Target;              // the target: an enemy soldier, a tower or a position at a wall
  glm::vec3 MoveTargetPoint{0};  // where the soldier goes
  glm::vec3 DefPos() const;      // the soldier's position in the formation, which moves with the general
  void walk(glm::vec3 to);       // moves the soldier towards `to` for one physics step
  // `enemy`: index of the target in the enemy army. If it is negative, the target is a building, which is attacked from `place`.
  void LockTarget(int enemy, glm::vec3 place);
  void SetMovePos(glm::vec3 spot);           // sets a new destination if the soldier is running to his target
  void sendInput(PlayerInput choice) const;  // in battles between players: sends the soldier's choice to the other client

  void PlayAnim(const std::string& clip, AnimationFinished finished = {}) { Anima.Play(clip, std::move(finished)); }
  void swing();
  void Show();  // shows the soldier at his position in the formation
  void Hide();
  void OnPauseGame() { Anima.setSpeed(0); }
  void OnResumeGame() { Anima.setSpeed(1); }

private:
  std::shared_ptr<SoldierState> state_;
  PlayerAnimation Anima;
  AttackEffectControl AttackCtrl;
  std::vector<std::string> atkList;
};
