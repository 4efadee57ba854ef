#pragma once
// Work that takes time: an upgrade of a building, the training of soldiers, research.
#include "engine/date_time.h"

struct Work {
  bool Running{};
  DateTime Begun, Done;

  void begin(double seconds) { *this = {true, DateTime::Now(), DateTime::Now().AddSeconds(seconds)}; }
  std::int64_t left() const {  // in milliseconds
    return Running ? std::max<std::int64_t>(0, std::int64_t((Done - DateTime::Now()).TotalMilliseconds())) : 0;
  }
  // Finishes the work if its time is over. Returns true if this call has finished it.
  bool finishIfDue() { return Running && Done <= DateTime::Now() && !(Running = false); }
};
