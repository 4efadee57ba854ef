#pragma once
// Lies over the button of a feature that isn't open yet, and tells at which level it will be.
#include "layouts/Com_LockLevelTips.h"

class Com_LockLevelTips : public layout::Com_LockLevelTips<> {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }
};
