/*
 * Each measured frame goes through look(), which records every milestone once and keeps a short
 * sorted list of the longest frames. The destructor prints both, so the results depend on this
 * object being destroyed in an orderly way. All times come from a steady clock and are kept in
 * seconds.
 */
#include "tools/Timings.h"

#include <fmt/format.h>

#include <algorithm>
#include <chrono>
#include <functional>

#include "app/GameSceneManager.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/laps.h"
#include "engine/window.h"
#include "ui/UIManager.h"

Timings::Timings(Window& window) {
  window.frameMeasured.add(scope_, [this](double seconds) { look(seconds); });
}

void Timings::look(double frameSeconds) {
  const auto now = Clock::now();
  const auto since = [now](Clock::time_point then) { return std::chrono::duration<double>(now - then).count(); };
  if (!input().touches().empty()) touched_ = now;
  // The optional tells whether the milestone was reached, so even a time of 0 counts and later
  // frames can't overwrite it.
  if (!firstFrame_) firstFrame_ = since(start_);
  if (!login_ && MainManager::UI().checkTargetUIActive("Page_LoginNew")) login_ = since(start_);
  // Counts from the last touch, not from the start: a touch at 20 s and a city at 23.5 s give 3.5
  // s. Without any touch, touched_ still equals start_.
  if (!city_ && MainManager::Scene().IsCity() && MainManager::Scene().IsCanLoad()) city_ = since(touched_);
  Frame frame{frameSeconds, 0, since(start_), {}};
  for (const auto& [part, computed, waited] : engine().service<Laps>().all()) {
    frame.computed += computed;
    // Parts of 2 ms or less add to the sum but aren't named. A part that computed for 0.0034 s
    // appears as ", 3" and its name.
    if (computed > 0.002) frame.most += fmt::format(", {:.0f} {}", computed * 1000, part);
    if (waited > 0.002) frame.most += fmt::format(", {:.0f} waiting in {}", waited * 1000, part);
  }
  // The order is descending, and a frame as long as an earlier one goes behind it. Beyond ten
  // frames, the last and therefore shortest one is dropped.
  longest_.insert(std::ranges::upper_bound(longest_, frame.seconds, std::greater(), &Frame::seconds), frame);
  if (longest_.size() > printedFrames) longest_.pop_back();
}

Timings::~Timings() {
  const auto print = [](const char* what, const std::optional<double>& seconds) {
    if (seconds) fmt::print("{:<28}{:6.2f} s\n", what, *seconds);
    else fmt::print("{:<28} not reached\n", what);
  };
  print("start to first frame", firstFrame_);
  print("start to login", login_);
  print("last touch to city", city_);
  for (const auto& [seconds, computed, at, most] : longest_)
    fmt::print("{:<28}{:6.0f} ms, {:.0f} of them computing{}; {:.2f} s after the start\n", "a long frame", seconds * 1000,
               computed * 1000, most, at);
}
