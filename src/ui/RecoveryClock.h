#pragma once
// Minutes and seconds until the next point of stamina, or the next attempt, comes back.
#include "engine/real_time.h"
#include "ui/Countdown.h"

class RecoveryClock : public Countdown {
public:
  using Countdown::Countdown;

  void full() {  // nothing is missing
    ask_.end();
    say("--:--");
  }

  // Some seconds after it is over it asks the server: by then that has counted the point.
  void count(std::int64_t seconds, std::function<void()> ask) {
    constexpr int late = 3;
    start(seconds, {.rFunc = [] {}, .type = TimeState::MM_SS});
    ask_.end();
    realTimeDelay(ask_, double(std::max<std::int64_t>(seconds, 0) + late), std::move(ask));
  }

private:
  Scope ask_;
};
