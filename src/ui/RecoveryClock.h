#pragma once
// Shows the time until a value that recovers slowly, such as stamina, increases by one point.
#include "engine/real_time.h"
#include "ui/Countdown.h"

class RecoveryClock : public Countdown {
public:
  using Countdown::Countdown;

  void full() {  // stops the countdown and shows "--:--", because the value has reached its maximum
    ask_.end();
    say("--:--");
  }

  // Starts the countdown. Three seconds after its end, when the server has added the point, calls `ask` to request the new value.
  void count(std::int64_t seconds, std::function<void()> ask) {
    constexpr int late = 3;
    start(seconds, {.rFunc = [] {}, .type = TimeState::MM_SS});
    ask_.end();
    realTimeDelay(ask_, double(std::max<std::int64_t>(seconds, 0) + late), std::move(ask));
  }

private:
  Scope ask_;
};
