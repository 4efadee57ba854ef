#pragma once
// Counts down until the player gets back a point of stamina, or an attempt.
#include "engine/real_time.h"
#include "ui/Countdown.h"

class RecoveryClock : public Countdown {
public:
  using Countdown::Countdown;

  void full() {  // call it when nothing has to recover
    ask_.end();
    say("--:--");
  }

  // Calls `ask` three seconds after the end, so that the server has counted the point by then.
  void count(std::int64_t seconds, std::function<void()> ask) {
    constexpr int late = 3;
    start(seconds, {.rFunc = [] {}, .type = TimeState::MM_SS});
    ask_.end();
    realTimeDelay(ask_, double(std::max<std::int64_t>(seconds, 0) + late), std::move(ask));
  }

private:
  Scope ask_;
};
