#pragma once
// A picture waits a few milliseconds for what other threads are making, and then goes on without it.
#include <algorithm>
#include <chrono>
#include <future>

#include "engine/engine.h"

// What is left of them. Who draws without a window has time.
inline std::chrono::duration<double> frameBudgetLeft = std::chrono::hours(1);

// False: it isn't ready, and the next frame is drawn anew.
template <class Future>
bool isReadyInFrame(const Future& made) {
  const auto begin = std::chrono::steady_clock::now();
  const bool ready = made.wait_for(frameBudgetLeft) == std::future_status::ready;
  const std::chrono::duration<double> left = frameBudgetLeft - (std::chrono::steady_clock::now() - begin);
  frameBudgetLeft = std::max(left, left.zero());
  if (!ready) engine().atFrameEnd([] { engine().redraw(); });
  return ready;
}
