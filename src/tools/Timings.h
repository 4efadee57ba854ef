#pragma once
// How long the player waits, and the longest frame: told when the program ends.
#include <chrono>
#include <optional>

#include "engine/scope.h"

class Window;

class Timings {
public:
  explicit Timings(Window& window);
  ~Timings();

private:
  using Clock = std::chrono::steady_clock;

  Scope scope_;
  const Clock::time_point start_ = Clock::now();
  Clock::time_point touched_ = start_;  // the player's last touch
  std::optional<double> firstFrame_, login_, city_;
  double longest_ = 0, longestAt_ = 0;

  void look(double frameSeconds);
};
