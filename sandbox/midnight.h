#pragma once
// Runs the rules for midnight, such as the payment of salaries. They apply to all players, including those who are offline. If
// nobody is online at midnight, the rules run at the next login.
//
//   const AtMidnight salaries{[](World& world, DateTime ended) { ... }};
#include <utility>

#include "World.h"

struct AtMidnight {
  using Call = void (*)(World& world, DateTime ended);  // `ended`: the day that is over
  explicit AtMidnight(Call call) { all().push_back(call); }
  static std::vector<Call>& all();
};

// Returns true on the first call of a day. `last` stores the day of the previous call.
inline bool isNewDay(DateTime& last) {
  const auto today = DateTime::Now().Date();
  return std::exchange(last, today) != today;
}

inline bool endsWeek(DateTime day) { return day.DayOfWeek() == 0; }
inline DateTime mondayAfter(DateTime time) { return time.Date().AddDays(7 - (time.DayOfWeek() + 6) % 7); }
