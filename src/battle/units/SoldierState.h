#pragma once
// What a soldier does at the moment. Where chance decides (his place in the line, his enemy, a free spot) the army's owner
// chooses, and tells the other player's client: both see the same.
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"

class SoldierState {
public:
  explicit SoldierState(Soldier& soldier) : soldierInstance(soldier) {}
  virtual ~SoldierState() = default;

  virtual SState State() const = 0;
  virtual void Enter() {}
  virtual void Update() {}  // once a physics step
  virtual void SetFindMove(glm::vec3) {}

protected:
  Soldier& soldierInstance;
};

class SoldierBirth : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Birth; }
};

class SoldierIdle : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Idle; }
  void Enter() override { soldierInstance.PlayAnim("idle"); }
};

// Keeps his place beside the general.
class SoldierMove : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Move; }
  void Enter() override { soldierInstance.PlayAnim("run"); }
  void Update() override;
};

// Spreads out with the others when the fight begins.
class SoldierLineofDef : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::FindMove; }
  void Enter() override;
  void Update() override;
};

// Runs at an enemy soldier, or at the wall, and looks for a spot where no general stands.
class SoldierFindMove : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::FindMove; }
  void Enter() override;
  void Update() override;
  void SetFindMove(glm::vec3 spot) override;

private:
  bool approaching_ = true;  // else he has a spot
  int tries_ = 3;

  void arrive();
};

class SoldierFighting : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Figthing; }
  void Enter() override;
  void Update() override;

private:
  static constexpr float asp = 2;
  float mNowAttackCD = 0;
};

class SoldierFail : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Fail; }
  void Enter() override { soldierInstance.PlayAnim("die"); }
  void Update() override;

private:
  float lain_ = 0;
};

// Rises again, and joins the others a second later.
class SoldierBereborn : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Bereborn; }
  void Enter() override;
  void Update() override;

private:
  float stood_ = 0;
};

template <class State>
void Formation::AllSoldierToState() const {
  for (const auto& soldier : mSoldiers)
    if (soldier && soldier->Leader && !soldier->IsFrozen()) soldier->template go<State>();
}
