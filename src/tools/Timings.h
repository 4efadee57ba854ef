#pragma once
// Measures how long the player waits for the first frame, the login screen and the city, and which frames take longest. Prints
// the results when the program ends.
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
  static constexpr std::size_t printedFrames = 10;

  Scope scope_;
  const Clock::time_point start_ = Clock::now();
  Clock::time_point touched_ = start_;  // time of the player's last touch
  std::optional<double> firstFrame_, login_, city_;
  struct Frame {
    double seconds, computed, at;  // `at`: seconds after the start
    std::string most;              // the slow parts of the frame and their milliseconds
  };
  std::vector<Frame> longest_;  // longest first

  void look(double frameSeconds);
};
