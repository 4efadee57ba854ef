/*
 * Keeps a list of stop functions and, when the scope ends, calls those whose subject still exists.
 */
#include "engine/scope.h"

#include <algorithm>
#include <utility>

#include "engine/log.h"

void Scope::hold(std::weak_ptr<void> begun, std::function<void()> stop) {
  if (held_.size() >= pruneAt_) prune();
  held_.push_back({std::move(begun), std::move(stop)});
}

void Scope::onEnd(std::function<void()> call) {
  // Lives as long as the scope, so entries of onEnd() don't expire before end() calls them.
  if (!always_) always_ = std::make_shared<char>();
  hold(always_, std::move(call));
}

void Scope::end() {
  while (!held_.empty()) {
    // The entry leaves the list first, so a stop function may add new entries, which this loop
    // then ends, too.
    const auto last = std::move(held_.back());
    held_.pop_back();
    if (!last.begun.expired()) guarded("ending a scope", last.stop);
  }
}

std::size_t Scope::size() {
  prune();
  return held_.size();
}

// Removes the entries of subscriptions, delays, tweens and tasks that have already ended.
void Scope::prune() {
  std::erase_if(held_, [](const Held& held) { return held.begun.expired(); });
  pruneAt_ = std::max<std::size_t>(16, held_.size() * 2);
}
