#pragma once
// Lets the player choose a number with minus and plus buttons, or on a keypad that opens when he taps the number:
//
//   NumberPicker amount{*this, Btn_Num, Txt_buyNum, Btn_sub, Btn_add};
//
//   amount.onChange = [this] { showCost(); };
//   amount.bind();  // in OnLoadedUIObj
//   amount.setRange(1, limit);
#include <cstdint>
#include <functional>

#include "ui/UIBase.h"

class NumberPicker {
public:
  NumberPicker(UIBase& screen, const ControlBase& field, const Text& number, const ControlBase& minus, const ControlBase& plus)
      : screen_(screen), field_(field), number_(number), minus_(minus), plus_(plus) {}
  NumberPicker(const NumberPicker&) = delete;
  NumberPicker& operator=(const NumberPicker&) = delete;

  std::function<void()> onChange;
  std::int64_t minForButtons = 0;  // the minus button stops here; the keypad accepts lower numbers

  void bind();  // call it in OnLoadedUIObj, when the screen's controls exist
  void setRange(std::int64_t min, std::int64_t max);
  void set(std::int64_t value);  // doesn't run onChange
  std::int64_t value() const { return value_; }

private:
  UIBase& screen_;
  const ControlBase& field_;
  const Text& number_;
  const ControlBase &minus_, &plus_;
  std::int64_t min_ = 0, max_ = 0, value_ = 0;

  void choose(std::int64_t value);
  void openKeypad();
};
