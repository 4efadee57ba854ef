#pragma once
// Automatic fighting. Checks once a second if an army of the player has full anger, and uses the army's anger skill.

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
