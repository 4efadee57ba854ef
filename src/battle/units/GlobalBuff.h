#pragma once
// An item that works on a whole side: some uses are free, the others cost one from the bag.
#include <string>

class GlobalBuff {
public:
  static constexpr int Inspire = 9999, Focus = 9998;  // their buffs
  virtual ~GlobalBuff() = default;

  int itemId = 0, buffId = 0;
  int gFreeCount = 0, gCanUseCount = 0;

  void SetData(int item, int buff) { itemId = item, buffId = buff; }
  std::string GetText() const;
  bool IsCanUse() const { return gFreeCount > 0; }
  bool IsUseing() const;
  void TryUseBuff(int buuseItemId, int configId);

protected:
  virtual void buy(int buuseItemId, int configId) = 0;  // asks the server
};

class InspireBuff : public GlobalBuff {
  void buy(int buuseItemId, int configId) override;
};

class FocusBuff : public GlobalBuff {
  void buy(int buuseItemId, int configId) override;
};
