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

private:
  float sinceSearch_ = 1;
};

class FormationMove : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Move; }
  void Enter() override;
  void Update() override;
  void BeinMove() { moveFlush = 0; }          // the owner's client says that it still does
  static constexpr float moveSendVal = 0.5f;  // seconds, after which it says so again

private:
  float moveSendCount = moveSendVal, moveFlush = moveSendVal;  // seconds since it was said, and heard
  float Forcecount = 0;                                        // since it set out

  void tellSteps();
  void arrive();
};

class FormationFighting : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Figthing; }
  void Enter() override;
  void Update() override;

protected:
  float Asp = 2, mNowAttackCD = 0;  // seconds between attacks, since the last

  bool attackIsDue();
  void strike() const;
  virtual void attack();
  virtual void checkTarget();

private:
  float checkTime = 0;
  bool isPause = false;  // the enemy has fallen
};

// The same between players.
class FormationDuel : public FormationFighting {
public:
  using FormationFighting::FormationFighting;
  void Enter() override;

protected:
  void attack() override;
  void checkTarget() override;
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
  float checkTime = 0;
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
