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

// The army has entered the field, and waits for the start of the fight.
class FormationBirth : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Birth; }
};

// The army stands still, and searches for an enemy or a wall to attack.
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
  void BeinMove() { moveFlush = 0; }          // call when the fight server forwards the report that the army still marches
  static constexpr float moveSendVal = 0.5f;  // seconds between two reports to the fight server that the army still marches

private:
  float moveSendCount = moveSendVal, moveFlush = moveSendVal;  // seconds since a march report was last sent, and last received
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
  float Asp = 2, mNowAttackCD = 0;  // seconds between two attacks, and seconds since the last attack

  bool attackIsDue();
  void strike() const;
  virtual void attack();
  virtual void checkTarget();

private:
  float checkTime = 0;
  bool isPause = false;  // true once the enemy has fallen
};

// Fight against another army, in battles between players.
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
  FState State() const override { return FState::Figthing; }  // an attack on a building counts as a fight, too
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

// The army has no soldiers left, but a skill or a buff may still revive it. In battles between players, the new soldiers arrive
// through the fight server, so an army that can be revived waits for them.
class FormationFailing : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Failing; }
  void Enter() override;
  void Update() override;
  bool canRise() const { return patience_ > 0; }
  bool isReborn = false;  // true if passive skills react when the new soldiers arrive

private:
  float checkTime = 0;
  float patience_ = 0, waited_ = 0;  // seconds that the army waits for a revival, and has waited since its last skill
};

class FormationFail : public FormationState {
public:
  using FormationState::FormationState;
  FState State() const override { return FState::Fail; }
  void Enter() override;
};
