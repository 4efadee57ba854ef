#pragma once
// Automatic fighting: uses the anger skills of the player's armies, which are ready when an army's anger is full. Checks once a
// second.

class AutoBuattleAI {
public:
  void StartAutoBattle() { isAutoBattle = true, mNowAttackCD = 0; }
  void StopAutoBattle() { isAutoBattle = false, mNowAttackCD = 0; }
  bool IsAutoBattle() const { return isAutoBattle; }
  void OnUpdate();

private:
  float mNowAttackCD = 0;
  bool isAutoBattle = false;

  void CheckAngerSkill() const;
};
