#pragma once
// Limits how long a frame waits for the results of other threads. In normal play, the limit is a few milliseconds. After that,
// the frame is drawn without the missing results.
#include <algorithm>
#include <chrono>
#include <future>

#include "engine/engine.h"

// Time that the current frame may still wait for other threads. Window sets it for each frame that it draws. Most tests have no
// Window and use the default.
inline std::chrono::duration<double> frameBudgetLeft = std::chrono::hours(1);
inline bool isFrameIncomplete = false;  // true if a result wasn't ready; Window resets it before it draws a frame

// Returns the time at which long work must pause until the next frame. Tests and headless clients don't pause, because the number
// of frames would then depend on the speed of the computer, and so would the course of a battle.
inline auto endOfWork(std::chrono::duration<double> longest) {
  return std::chrono::steady_clock::now() + std::max(longest, frameBudgetLeft);
}

// Waits for a result as long as frameBudgetLeft allows. If the result isn't ready by then, returns false, and the screen is drawn
// again in the next frame.
template <class Future>
bool isReadyInFrame(const Future& made) {
  const auto begin = std::chrono::steady_clock::now();
  const bool ready = made.wait_for(frameBudgetLeft) == std::future_status::ready;
  const std::chrono::duration<double> left = frameBudgetLeft - (std::chrono::steady_clock::now() - begin);
  frameBudgetLeft = std::max(left, left.zero());
  if (!ready) {
    isFrameIncomplete = true;
    engine().atFrameEnd([] { engine().redraw(); });
  }
  return ready;
}
