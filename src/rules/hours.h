#pragma once
// Converts times of the day to minutes since midnight. The tables contain times as text, such as "12:30".
#include <string_view>

#include "engine/date_time.h"
#include "engine/split.h"

inline int minuteOf(std::string_view clock) {
  const auto parts = splitInts(clock, ':');
  return parts.at(0) * 60 + parts.at(1);
}
inline int minuteOf(DateTime time) { return time.Hour() * 60 + time.Minute(); }
