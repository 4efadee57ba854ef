#pragma once
// Lies over the button of a feature that isn't open yet, and tells at which level it will be.
#include "ui/UIBase.h"

class Com_LockLevelTips : public UIBase {
public:
  void InitData(int lockLevel, bool isShowLevelTips = true, bool isShowLockImage = false);
  void ShowTips(bool isTrue) { node().setActive(isTrue); }

private:
  Tran Tran_LevelTips{this, "Tran_LevelTips"};
  Image Img_Bg{this, "Tran_LevelTips/Img_Bg"};
  Text Txt_Tips{this, "Tran_LevelTips/Txt_Tips"};
  Tran Tran_Lock{this, "Tran_Lock"};
  Image Img_Lock{this, "Tran_Lock/Img_Lock"};
};
