#pragma once
// What the end of a day settles, also for who is away. It happens as soon as somebody is there.
//
//   const AtMidnight salaries{[](World& world, DateTime ended) { ... }};
#include <utility>

#include "World.h"

struct AtMidnight {
  using Call = void (*)(World& world, DateTime ended);  // the last day that anybody was there
  explicit AtMidnight(Call call) { all().push_back(call); }
  static std::vector<Call>& all();
};

// True once a day. `last` remembers when.
inline bool isNewDay(DateTime& last) {
  const auto today = DateTime::Now().Date();
  return std::exchange(last, today) != today;
}

inline bool endsWeek(DateTime day) { return day.DayOfWeek() == 0; }
inline DateTime mondayAfter(DateTime time) { return time.Date().AddDays(7 - (time.DayOfWeek() + 6) % 7); }
