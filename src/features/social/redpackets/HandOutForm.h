#pragma once
// How many ingots the player puts into a red envelope, in how many shares, with which greeting.
#include "ui/UIBase.h"

// A number between two buttons, which change it as long as they are held.
class HeldStepper : public UIBase {
public:
  struct Range {
    int lowest = 0, highest = 0, step = 1;
  };
  void set(Range range);
  int value() const { return value_; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Reduce{this, "Img_Reduce"}, Img_Add{this, "Img_Add"};
  Text Txt_Value{this, "Txt_Value"};

  Range range_;
  int value_ = 0, direction_ = 0;
  double held_ = 0;  // seconds since the last step

  void change();
  void onUpdate() override;
};

class HandOutForm : public UIBase {
public:
  void open();

protected:
  void OnLoadedUIObj() override;

private:
  Control<HeldStepper> Tran_Money{this, "Tran_Money"}, Tran_Number{this, "Tran_Number"};
  Text Txt_MyMoneyNum{this, "Txt_MyMoneyNum"};
  Input Tran_InputBlessing{this, "Tran_InputBlessing"};
  Button Btn_SendRedEnvelope{this, "Btn_SendRedEnvelope"};

  void send();
};
