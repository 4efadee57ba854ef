#pragma once
// An item that works on a whole side: some uses are free, the others cost one from the bag.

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
