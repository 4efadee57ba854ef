#pragma once
// A number that the player chooses with a slider, step by step, or on the keypad. Its layout is NumberChooser.
#include "layouts/NumberChooser.h"
#include "ui/NumberPicker.h"

class NumberChooser : public layout::NumberChooser<> {
public:
  std::function<void(int value)> changed;

  void SetRange(int min, int max);
  void SetValue(int value) { Sld_input->setValue(float(value)); }
  int value() const { return int(Sld_input->value()); }
  void rename(const std::string& use) const;  // where a screen has several: Btn_sub becomes Btn_<use>sub

protected:
  void OnLoadedUIObj() override;

private:
  NumberPicker picker_{*this, Img_input, Txt_input, Btn_sub, Btn_add};
};
