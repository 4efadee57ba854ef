#pragma once
// Automatic fighting. Armies gain anger during a fight, and can use their anger skill when their anger is full. Once a second,
// this class looks for an army of the player that can do so, and uses its skill.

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
