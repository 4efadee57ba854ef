#pragma once
// Number with a minus and a plus button. A tap on a button changes the number once. While a button is held, the number changes
// repeatedly.
#include "ui/UIBase.h"

class HeldStepper : public UIBase {
public:
  struct Range {
    int lowest = 0, highest = 0, step = 1;
  };
  void set(Range range);  // if the number is outside the new range, changes it to the nearest limit
  int value() const { return value_; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Reduce{this, "Img_Reduce"}, Img_Add{this, "Img_Add"};
  Text Txt_Value{this, "Txt_Value"};

  Range range_;
  int value_ = 0, direction_ = 0;
  double held_ = 0;       // seconds since the button was pressed or the number last changed
  bool stepped_ = false;  // true if the number has changed since the button was pressed

  void change();
  void show(int value);
  void onUpdate() override;
};
