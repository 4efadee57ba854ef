#pragma once
// Times of the day, as the tables write them: "12:30".
#include <string_view>

#include "engine/date_time.h"
#include "engine/split.h"

inline int minuteOf(std::string_view clock) {  // of the day
  const auto parts = splitInts(clock, ':');
  return parts.at(0) * 60 + parts.at(1);
}
inline int minuteOf(DateTime time) { return time.Hour() * 60 + time.Minute(); }
