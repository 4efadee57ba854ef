/*
 * Runs delays on a clock that adds the reported sleep to the engine's real time. Both adding and
 * running delays first bring the scheduler up to this clock.
 */
#include "engine/lasting_time.h"

#include <ctime>

#include "engine/engine.h"

namespace {
struct Lasting {
  double slept = 0;
  Scheduler delays;

  Scheduler& now() {
    // Passes only the difference: if the clock is at 100 and the scheduler at 90, it advances by
    // 10.
    delays.beginFrame(engine().realTime() + slept - delays.now());
    return delays;
  }
};

Lasting& lasting() { return engine().service<Lasting>(); }
}  // namespace

double lastingTime() { return engine().realTime() + lasting().slept; }

void lastingDelay(Scope& scope, double seconds, std::function<void()> run) {
  lasting().now().after(scope, seconds, std::move(run));
}

void sleptFor(double seconds) { lasting().slept += seconds; }

void runLastingDelays() { lasting().now().run(); }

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
