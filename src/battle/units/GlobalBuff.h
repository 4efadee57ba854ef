#pragma once
// Items that work on a whole side: some uses are free, the others cost one from the bag, and begin when the server has agreed
// (BattleEvents::OnUseing_SkillBaging).

class GlobalBuff {
public:
  static constexpr int Inspire = 9999, Focus = 9998;  // their buffs

  int itemId = 0, buffId = 0;
  int gFreeCount = 0, gCanUseCount = 0;

  void SetData(int item, int buff) {
    itemId = item;
    buffId = buff;
  }
  bool IsCanUse() const { return gFreeCount > 0; }
  bool IsUseing() const;
  void TryUseBuff(int buuseItemId, int configId);
};

// Strengthens all armies of a side.
class InspireBuff : public GlobalBuff {
public:
  void UseInspireBuff(int configId) const;       // the player's
  void UseInspireEnemyBuff(int configId) const;  // the other player's
};

// Marks all enemies, for the player to choose one whom all his armies attack.
class FocusBuff : public GlobalBuff {
public:
  void UseFocusAttack(int configId) const;
  void HideAllFocus() const;
};
