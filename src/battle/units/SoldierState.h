#pragma once
// What a soldier does at the moment.
#include "battle/units/Soldier.h"

class SoldierState {
public:
  explicit SoldierState(Soldier& soldier) : soldierInstance(soldier) {}
  virtual ~SoldierState() = default;

  virtual SState State() const { return SState::None; }
  virtual void Enter() {}
  virtual void Update() {}  // once a physics step
  virtual void SetFindMove(glm::vec3) {}

protected:
  Soldier& soldierInstance;
};
