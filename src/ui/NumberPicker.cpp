/*
 * Sends button taps and keypad input through choose(), which limits the value and runs onChange
 * only if it really changed.
 */
#include "ui/NumberPicker.h"

#include <algorithm>

#include "engine/format.h"
#include "ui/UIManager.h"

void NumberPicker::bind() {
  screen_.setOnClick([this] { choose(value_ > minForButtons ? value_ - 1 : value_); }, minus_);
  // From below minForButtons, plus jumps up to it: if it is 10, a value of 3 becomes 10.
  screen_.setOnClick([this] { choose(std::max(value_ + 1, minForButtons)); }, plus_);
  screen_.setOnClick([this] { openKeypad(); }, field_);
  set(value_);
}

void NumberPicker::setRange(std::int64_t min, std::int64_t max) {
  min_ = min;
  // std::clamp in set() needs a maximum that isn't below the minimum.
  max_ = std::max(min, max);
  set(value_);
}

void NumberPicker::set(std::int64_t value) {
  value_ = std::clamp(value, min_, max_);
  number_->setText(std::to_string(value_));
}

void NumberPicker::choose(std::int64_t value) {
  const auto before = value_;
  set(value);
  if (value_ != before && onChange) onChange();
}

void NumberPicker::openKeypad() {
  if (max_ <= min_) return;
  MainManager::UI().ShowNumKeyBoard(field_.node(), double(min_), double(max_),
                                    [this, screen = Ref(screen_)](const std::string& typed) {
                                      // The screen can be destroyed while the keypad is open. Text
                                      // that isn't a number counts as min_.
                                      if (screen) choose(parseLong(typed).value_or(min_));
                                    });
}
