#include "engine/lasting_time.h"

#include <ctime>

#include "engine/engine.h"

namespace {
struct Sleep {
  double seconds = 0;
};
}  // namespace

double lastingTime() { return engine().realTime() + engine().service<Sleep>().seconds; }

void sleptFor(double seconds) { engine().service<Sleep>().seconds += seconds; }

double secondsSinceBoot() {
#ifdef CLOCK_BOOTTIME
  constexpr auto clock = CLOCK_BOOTTIME;  // the steady one stops with the device
#else
  constexpr auto clock = CLOCK_MONOTONIC;
#endif
  timespec now{};
  clock_gettime(clock, &now);
  return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}
