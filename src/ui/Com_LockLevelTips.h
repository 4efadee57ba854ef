#pragma once
// Covers the button of a locked feature and shows the level that unlocks it.
#include "layouts/Com_LockLevelTips.h"

class Com_LockLevelTips : public layout::Com_LockLevelTips<> {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }
};
