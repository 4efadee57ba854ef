#pragma once
// Current activity of a soldier. Some activities need random choices, such as an enemy or a free position. In battles between
// players, the client of the army's owner sends its choices to the other client, so that both players see the same fight.
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"

class SoldierState {
public:
  explicit SoldierState(Soldier& soldier) : soldierInstance(soldier) {}
  virtual ~SoldierState() = default;

  virtual SState State() const = 0;
  virtual void Enter() {}
  virtual void Update() {}  // call once per physics step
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

// Keeps the soldier at his position in the formation while the general marches.
class SoldierMove : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::Move; }
  void Enter() override { soldierInstance.PlayAnim("run"); }
  void Update() override;
};

// At the start of a fight against an army, the soldiers form a line behind their general.
class SoldierLineofDef : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::FindMove; }
  void Enter() override;
  void Update() override;
};

// Runs to an enemy soldier or a building. If a general already stands there, chooses a free position nearby.
class SoldierFindMove : public SoldierState {
public:
  using SoldierState::SoldierState;
  SState State() const override { return SState::FindMove; }
  void Enter() override;
  void Update() override;
  void SetFindMove(glm::vec3 spot) override;

private:
  bool approaching_ = true;  // true while the soldier runs to his target, false if he goes to a free position nearby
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

// A fallen soldier stands up again. One second later, he joins the other soldiers.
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
