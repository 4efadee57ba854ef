#pragma once
// How strong a general is. A change rolls to the new number, and what it has brought rises beside it.
#include "engine/tween.h"
#include "ui/UIBase.h"

class PowerNumberChange : public UIBase {
public:
  void show(std::int32_t power);  // at once
  void DoChange(std::int32_t power);

private:
  Text Txt_Score{this, "Txt_Score"};
  Image upArrow{this, "upArrow"}, downArrow{this, "downArrow"};
  Tran numberUp{this, "NumberUp"};
  Text Temp{this, "NumberUp/Temp"};
  Image Zhanli{this, "NumberUp/Zhanli"};

  std::int32_t power_ = 0;
  Tween roll_, rise_;
};
