#include "engine/real_time.h"

#include <ctime>

#include "engine/engine.h"

namespace {
constexpr double awakening = 2;  // seconds after a pause in which hasJustSlept() is true

struct RealClock {
  double slept = 0;
  double lastPause = 0, wokeAt = 0;  // length and end of the last pause; pauses in quick succession count as one
  Scheduler delays;

  Scheduler& now() {
    delays.beginFrame(engine().unscaledTime() + slept - delays.now());
    return delays;
  }
};

RealClock& realClock() { return engine().service<RealClock>(); }
}  // namespace

double realTime() { return engine().unscaledTime() + realClock().slept; }

void realTimeDelay(Scope& scope, double seconds, std::function<void()> run) {
  realClock().now().after(scope, seconds, std::move(run));
}

bool hasJustSlept(double seconds) {
  const auto& clock = realClock();
  return clock.lastPause >= seconds && realTime() < clock.wokeAt + awakening;
}

void forgetSleep() { realClock().lastPause = 0; }

void sleptFor(double seconds) {
  auto& clock = realClock();
  const bool isNew = realTime() >= clock.wokeAt + awakening;
  clock.slept += seconds;
  if (seconds < 1) return;
  clock.lastPause = seconds + (isNew ? 0 : clock.lastPause);
  clock.wokeAt = realTime();
}

void runRealTimeDelays() { realClock().now().run(); }

double secondsSinceBoot() {
#ifdef CLOCK_BOOTTIME
  constexpr auto clock = CLOCK_BOOTTIME;  // CLOCK_MONOTONIC stops while the device sleeps
#else
  constexpr auto clock = CLOCK_MONOTONIC;
#endif
  timespec now{};
  clock_gettime(clock, &now);
  return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}
