#pragma once
// Runs delayed calls, the earliest first. Calls with the same time run in the order in which they were scheduled. The engine uses
// one Scheduler for game time, and another for real time (real_time.cpp).
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <queue>
#include <string>
#include <string_view>
#include <vector>

#include "engine/scope.h"

class Scheduler {
public:
  struct Call {
    double due;
    std::uint64_t order, frame;
    std::optional<std::string> tag;  // cancel() cancels all calls that have this tag
    std::function<void()> run;       // empty after the call has run or was cancelled
  };

  double now() const { return now_; }

  // Calls `run` after this time. 0, negative values and NaN mean the next frame.
  std::shared_ptr<Call> after(double seconds, std::function<void()> run, std::optional<std::string> tag = {});
  void after(Scope& scope, double seconds, std::function<void()> run);
  void cancel(std::string_view tag);

  void beginFrame(double scaledSeconds);
  void run();  // runs the due calls, except those that were scheduled in this frame
  std::size_t waiting() const;

private:
  struct Later {
    bool operator()(const std::shared_ptr<Call>& a, const std::shared_ptr<Call>& b) const {
      return a->due != b->due ? a->due > b->due : a->order > b->order;
    }
  };

  double now_ = 0;
  std::uint64_t order_ = 0, frame_ = 0;
  std::vector<std::shared_ptr<Call>> calls_;    // a heap; the call that is due next comes first
  std::vector<std::shared_ptr<Call>> running_;  // calls that run() is about to run; they can still be cancelled
};
