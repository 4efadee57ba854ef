#include "tools/Timings.h"

#include <fmt/format.h>

#include <chrono>

#include "app/GameSceneManager.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/laps.h"
#include "engine/window.h"
#include "ui/UIManager.h"

Timings::Timings(Window& window) {
  window.worked.add(scope_, [this](double seconds) { look(seconds); });
}

void Timings::look(double frameSeconds) {
  const auto now = Clock::now();
  const auto since = [now](Clock::time_point then) { return std::chrono::duration<double>(now - then).count(); };
  if (!input().touches().empty()) touched_ = now;
  if (!firstFrame_) firstFrame_ = since(start_);
  if (!login_ && MainManager::UI().checkTargetUIActive("Page_LoginNew")) login_ = since(start_);
  if (!city_ && MainManager::Scene().IsCity() && MainManager::Scene().IsCanLoad()) city_ = since(touched_);
  Frame frame{frameSeconds, 0, since(start_), {}};
  for (const auto& [part, seconds] : engine().service<Laps>().all()) {
    frame.computed += seconds;
    if (seconds > 0.005) frame.most += fmt::format(", {:.0f} {}", seconds * 1000, part);
  }
  if (frame.computed > longest_.computed) longest_ = frame;
  if (frame.computed > slowFrame) slow_.push_back(frame);
}

Timings::~Timings() {
  const auto tell = [](const char* what, const std::optional<double>& seconds) {
    if (seconds) fmt::print("{:<28}{:6.2f} s\n", what, *seconds);
    else fmt::print("{:<28} not reached\n", what);
  };
  tell("start to first frame", firstFrame_);
  tell("start to login", login_);
  tell("last touch to city", city_);
  const auto tellFrame = [](const char* what, const Frame& frame) {
    fmt::print("{:<28}{:6.0f} ms, {:.0f} of them computing{}; {:.2f} s after the start\n", what, frame.seconds * 1000,
               frame.computed * 1000, frame.most, frame.at);
  };
  tellFrame("longest frame", longest_);
  for (const auto& frame : slow_) tellFrame("above 50 ms", frame);
}
