#include "ui/NumberEntry.h"

#include <fmt/format.h>

#include <cmath>
#include <cstdlib>

void NumberEntry::press(char key) {
  const auto point = text_.find(Point);
  if (key == Backspace) {
    if (!text_.empty()) text_.pop_back();
  } else if (key == Point) {
    if (point == text_.npos) text_ += text_.empty() ? "0." : ".";
  } else if (point == text_.npos || text_.size() - point <= 2) {
    if (text_ == "0") text_.clear();
    text_ += key;
  }
  const double value = std::strtod(text_.c_str(), nullptr);
  if (text_.empty() || value < min) text_ = plain(min);
  else if (value > max) text_ = plain(max);
}

std::string NumberEntry::plain(double number) {
  return number == std::floor(number) ? fmt::format("{:.0f}", number) : fmt::format("{}", number);
}
