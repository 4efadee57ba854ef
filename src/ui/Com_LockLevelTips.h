#pragma once
// Marks the button of a locked feature with a lock, or with the level that unlocks the feature.
#include "layouts/Com_LockLevelTips.h"

class Com_LockLevelTips : public layout::Com_LockLevelTips<> {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }
};
