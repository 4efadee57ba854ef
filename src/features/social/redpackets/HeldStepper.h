#pragma once
// A number between two buttons. A tap changes it once, a held one as long as it is held.
#include "ui/UIBase.h"

class HeldStepper : public UIBase {
public:
  struct Range {
    int lowest = 0, highest = 0, step = 1;
  };
  void set(Range range);  // keeps the number, where that is still within it
  int value() const { return value_; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Reduce{this, "Img_Reduce"}, Img_Add{this, "Img_Add"};
  Text Txt_Value{this, "Txt_Value"};

  Range range_;
  int value_ = 0, direction_ = 0;
  double held_ = 0;       // seconds since the last step
  bool stepped_ = false;  // since the button is held

  void change();
  void show(int value);
  void onUpdate() override;
};
