#pragma once
// How long the player waits, and the longest frames: told when the program ends.
#include <chrono>
#include <optional>
#include <string>
#include <vector>

#include "engine/scope.h"

class Window;

class Timings {
public:
  explicit Timings(Window& window);
  ~Timings();

private:
  using Clock = std::chrono::steady_clock;
  static constexpr std::size_t told = 10;  // frames

  Scope scope_;
  const Clock::time_point start_ = Clock::now();
  Clock::time_point touched_ = start_;  // the player's last touch
  std::optional<double> firstFrame_, login_, city_;
  struct Frame {
    double seconds, computed, at;  // after the start
    std::string most;              // what it spent them on
  };
  std::vector<Frame> longest_;  // first

  void look(double frameSeconds);
};
