/*
 * Keeps delayed calls in a heap and runs those whose time has come. beginFrame() must come before
 * run() in each frame, because it advances the clock and the frame number that run() compares.
 * Cancelling only empties a call's function; run() drops the entry later.
 */
#include "engine/scheduler.h"

#include <algorithm>
#include <utility>

#include "engine/log.h"

std::shared_ptr<Scheduler::Call> Scheduler::after(double seconds, std::function<void()> run, std::optional<std::string> tag) {
  // The comparison is also false for NaN, which would otherwise break the order of the heap.
  const double due = seconds > 0 ? now_ + seconds : now_;
  auto call = std::make_shared<Call>(Call{due, ++order_, frame_, std::move(tag), std::move(run)});
  calls_.push_back(call);
  std::ranges::push_heap(calls_, Later{});
  return call;
}

void Scheduler::after(Scope& scope, double seconds, std::function<void()> run) {
  const std::weak_ptr<Call> call = after(seconds, std::move(run));
  scope.hold(call, [call] {
    if (const auto waiting = call.lock()) waiting->run = nullptr;
  });
}

void Scheduler::cancel(std::string_view tag) {
  for (const auto* calls : {&calls_, &running_})
    for (const auto& call : *calls)
      if (call->tag == tag) call->run = nullptr;
}

std::size_t Scheduler::waiting() const {
  return std::size_t(std::ranges::count_if(calls_, [](const auto& call) { return bool(call->run); }));
}

void Scheduler::beginFrame(double scaledSeconds) {
  now_ += scaledSeconds;
  ++frame_;
}

void Scheduler::run() {
  std::vector<std::shared_ptr<Call>> scheduledNow;
  while (!calls_.empty() && calls_.front()->due <= now_) {
    std::ranges::pop_heap(calls_, Later{});
    // A call scheduled in frame 5 with a delay of 0 waits in scheduledNow, returns to the heap,
    // and runs in frame 6.
    auto& group = calls_.back()->frame < frame_ ? running_ : scheduledNow;
    group.push_back(std::move(calls_.back()));
    calls_.pop_back();
  }
  for (auto& call : scheduledNow) {
    calls_.push_back(std::move(call));
    std::ranges::push_heap(calls_, Later{});
  }
  for (std::size_t i = 0; i < running_.size(); ++i)
    if (const auto run = std::exchange(running_[i]->run, nullptr)) guarded("a delayed call", run);
  running_.clear();
}
