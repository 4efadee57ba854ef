#pragma once
// Shows a general's combat power. After a change, the number counts up or down to the new value, and the difference floats up
// beside it.
#include "engine/tween.h"
#include "ui/UIBase.h"

class PowerNumberChange : public UIBase {
public:
  void show(std::int32_t power);  // sets the number without an animation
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
