#pragma once
// What an army does at the moment. A change makes a new state: formation.go<FormationMove>().
class Formation;

enum class FState { None, Birth, Idle, Move, Figthing, UseSkill, Failing, Fail };

class FormationState {
public:
  explicit FormationState(Formation& formation) : formationInstance(formation) {}
  virtual ~FormationState() = default;

  virtual FState State() const = 0;
  virtual void Enter() {}
  virtual void Update() {}  // once a frame

protected:
  Formation& formationInstance;
};

// Waits for the fight to begin.
class FormationBirth : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Birth; }
};

// Looks for an enemy, or a wall.
class FormationIdle : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Idle; }
  void Enter() override;
  void Update() override;
};

class FormationMove : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Move; }
  void Enter() override;
  void Update() override;
  void BeinMove() { passed_ = 0; }  // the owner's client says that it still does

private:
  float passed_ = 0;  // seconds since that was said

  void tellSteps();
  bool hearsSteps();
};

class FormationFighting : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Figthing; }
  void Enter() override;
  void Update() override;

private:
  float Asp = 2, mNowAttackCD = 0;  // seconds between attacks, since the last
  float sinceFallen_ = 0;           // the enemy

  void attack();
};

class FormationAttackCity : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Figthing; }  // for all who ask, it fights
  void Enter() override;
  void Update() override;

private:
  float mNowAttackCD = 0;
};

// Stands still while a skill is cast on the march.
class FormationUseSkill : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::UseSkill; }
  void Enter() override;
  void Update() override;

private:
  float stood_ = 0;
};

// Without soldiers; a skill may still save it.
class FormationFailing : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Failing; }
  void Enter() override;
  void Update() override;

private:
  float checkTime = 0;
};

class FormationFail : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Fail; }
  void Enter() override;
};
