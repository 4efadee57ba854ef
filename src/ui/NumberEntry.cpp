/*
 * Builds a number from single keys and limits it to the range after each key.
 */
#include "ui/NumberEntry.h"

#include <fmt/format.h>

#include <cmath>
#include <cstdlib>

void NumberEntry::press(char key) {
  const auto point = typed_.find(Point);
  if (key == Backspace) {
    if (!typed_.empty()) typed_.pop_back();
  } else if (key == Point) {
    if (point == typed_.npos) typed_ += typed_.empty() ? "0." : ".";
  } else if (point == typed_.npos || typed_.size() - point <= 2) {
    // A digit replaces a lone 0: "0", then 5, gives "5".
    if (typed_ == "0") typed_.clear();
    typed_ += key;
  }
  const double value = std::strtod(typed_.c_str(), nullptr);
  // With a max of 99, typing 100 leaves 99.
  if (value > max) typed_ = plain(max);
  text_ = typed_.empty() || value < min ? plain(min) : typed_;
}

std::string NumberEntry::plain(double number) {
  return number == std::floor(number) ? fmt::format("{:.0f}", number) : fmt::format("{}", number);
}
