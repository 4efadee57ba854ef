#pragma once
// Current activity of an army. To change it, create a new state: formation.go<FormationMove>().
class Formation;

enum class FState { None, Birth, Idle, Move, Figthing, UseSkill, Failing, Fail };

class FormationState {
public:
  explicit FormationState(Formation& formation) : formationInstance(formation) {}
  virtual ~FormationState() = default;

  virtual FState State() const = 0;
  virtual void Enter() {}
  virtual void Update() {}  // call once per frame

protected:
  Formation& formationInstance;
};

// Waits for the start of the fight.
class FormationBirth : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Birth; }
};

// Searches for an enemy or a wall.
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
  void BeinMove() { moveFlush = 0; }          // call when the owner's client reports that the army still marches
  static constexpr float moveSendVal = 0.5f;  // seconds between two reports that the army still marches

private:
  float moveSendCount = moveSendVal, moveFlush = moveSendVal;  // seconds since the last report was sent, and received
  float Forcecount = 0;                                        // seconds since the start of the march

  void reportMarch();
  void arrive();
};

class FormationFighting : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Figthing; }
  void Enter() override;
  void Update() override;

protected:
  float Asp = 2, mNowAttackCD = 0;  // seconds between attacks, and since the last attack

  bool attackIsDue();
  void strike() const;
  virtual void attack();
  virtual void checkTarget();

private:
  float checkTime = 0;
  bool isPause = false;  // true once the enemy has fallen
};

// Fight in battles between players.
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
  FState State() const override { return FState::Figthing; }  // for callers, a duel is a normal fight
  void Enter() override;
  void Update() override;

private:
  float mNowAttackCD = 0;
};

// Interrupts a march while the army uses a skill.
class FormationUseSkill : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::UseSkill; }
  void Enter() override;
  void Update() override;

private:
  float checkTime = 0;
};

// The army has no soldiers left, but a skill may still save it.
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
