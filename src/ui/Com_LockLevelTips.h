#pragma once
// Marks the button of a locked feature with a lock, with the level at which the feature opens, or with both.
#include "layouts/Com_LockLevelTips.h"

class Com_LockLevelTips : public layout::Com_LockLevelTips<> {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }
};
