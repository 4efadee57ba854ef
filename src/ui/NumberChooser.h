#pragma once
// Lets the player choose a number with a slider, with plus and minus buttons, or on a keypad.
#include "layouts/NumberChooser.h"
#include "ui/NumberPicker.h"

class NumberChooser : public layout::NumberChooser<> {
public:
  std::function<void(int value)> changed;

  void SetRange(int min, int max);
  void SetValue(int value) { Sld_input->setValue(float(value)); }
  int value() const { return int(Sld_input->value()); }
  // Gives the controls unique names, because a screen can have several choosers: Btn_sub becomes Btn_<use>sub.
  void rename(const std::string& use) const;

protected:
  void OnLoadedUIObj() override;

private:
  NumberPicker picker_{*this, Img_input, Txt_input, Btn_sub, Btn_add};
};
