#pragma once
// What takes time: a building that grows, soldiers who are trained, a science that is learnt.
#include "engine/date_time.h"

struct Work {
  bool Running{};
  DateTime Begun, Done;

  void begin(double seconds) { *this = {true, DateTime::Now(), DateTime::Now().AddSeconds(seconds)}; }
  std::int64_t left() const {  // milliseconds
    return Running ? std::max<std::int64_t>(0, std::int64_t((Done - DateTime::Now()).TotalMilliseconds())) : 0;
  }
  bool ends() { return Running && Done <= DateTime::Now() && !(Running = false); }  // true once, when its time has come
};
