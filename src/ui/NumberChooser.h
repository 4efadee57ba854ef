#pragma once
// A number that the player chooses with a slider, step by step, or on the keypad. Its layout is NumberChooser.
#include "ui/NumberPicker.h"

class NumberChooser : public UIBase {
public:
  std::function<void(int value)> changed;

  void SetRange(int min, int max);
  void SetValue(int value) { Sld_input->setValue(float(value)); }
  int value() const { return int(Sld_input->value()); }
  void rename(const std::string& use) const;  // where a screen has several: Btn_sub becomes Btn_<use>sub

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_sub{this, "Btn_sub"}, Btn_add{this, "Btn_add"};
  Slider Sld_input{this, "Sld_input"};
  Image Img_input{this, "Img_input"};
  Text Txt_input{this, "Img_input/Txt_input"};
  NumberPicker picker_{*this, Img_input, Txt_input, Btn_sub, Btn_add};
};
