#pragma once
// Automatic fighting. Once a second, looks for an army of the player whose anger is full, and uses its anger skill.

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
