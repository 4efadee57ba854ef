#pragma once
// Marks the button of a locked feature: shows a lock, the level that unlocks the feature, or both.
#include "layouts/Com_LockLevelTips.h"

class Com_LockLevelTips : public layout::Com_LockLevelTips<> {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }
};
