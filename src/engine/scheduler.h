#pragma once
// What waits for a time: delayed calls, tasks and tweens, all in scaled game time. What is due runs once a frame, after
// the components' updates, in the order of its time, then of its scheduling; never in the frame that scheduled it.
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
    std::optional<std::string> tag;  // no tag is not the empty tag
    std::function<void()> run;       // empty once it has run or was cancelled
  };

  double now() const { return now_; }

  // Seconds that are 0, negative or no number run at the next frame.
  std::shared_ptr<Call> after(double seconds, std::function<void()> run, std::optional<std::string> tag = {});
  void after(Scope& scope, double seconds, std::function<void()> run);
  void cancel(std::string_view tag);

  void beginFrame(double scaledSeconds);
  void run();  // what is due, but nothing scheduled in this very frame
  std::size_t waiting() const;

private:
  struct Later {
    bool operator()(const std::shared_ptr<Call>& a, const std::shared_ptr<Call>& b) const {
      return a->due != b->due ? a->due > b->due : a->order > b->order;
    }
  };

  double now_ = 0;
  std::uint64_t order_ = 0, frame_ = 0;
  std::vector<std::shared_ptr<Call>> calls_;    // a heap, the next due first
  std::vector<std::shared_ptr<Call>> running_;  // taken out for this frame, still cancellable
};
