#pragma once
// A picture waits a few milliseconds for what other threads are making, and then goes on without it.
#include <algorithm>
#include <chrono>
#include <future>

#include "engine/engine.h"

// What is left of them. Who draws without a window has time.
inline std::chrono::duration<double> patienceLeft = std::chrono::hours(1);

// False: it isn't ready, and the next frame is drawn anew.
template <class Future>
bool comesInTime(const Future& made) {
  const auto begin = std::chrono::steady_clock::now();
  const bool ready = made.wait_for(patienceLeft) == std::future_status::ready;
  const std::chrono::duration<double> left = patienceLeft - (std::chrono::steady_clock::now() - begin);
  patienceLeft = std::max(left, left.zero());
  if (!ready) engine().atFrameEnd([] { engine().redraw(); });
  return ready;
}
