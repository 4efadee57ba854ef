#pragma once
// A buff that the player can give to all armies of a side. In each battle, he can do this `gFreeCount` times for free. The battle
// screen then disables the button, so `itemId`, the item that pays for further uses, is never used up.

class GlobalBuff {
public:
  static constexpr int Inspire = 9999, Focus = 9998;  // ids of the buffs (ConfigBuff::Id)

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

// Strengthens (inspires) all armies of a side.
class InspireBuff : public GlobalBuff {
public:
  void UseInspireBuff(int configId) const;       // for the player's side
  void UseInspireEnemyBuff(int configId) const;  // for the other player's side
};

// Marks all enemy armies, so that the player can choose one as the target for all his armies.
class FocusBuff : public GlobalBuff {
public:
  void UseFocusAttack(int configId) const;
  void HideAllFocus() const;
};
