#pragma once
// A list of callbacks. Calling the signal runs them in the order in which they were added. If a callback is added during a call,
// it doesn't run before the next call. An exception in one callback doesn't stop the others.
#include <algorithm>
#include <functional>
#include <memory>
#include <utility>
#include <vector>

#include "engine/log.h"
#include "engine/scope.h"

class Connection {
public:
  Connection() = default;
  explicit Connection(std::weak_ptr<bool> connected) : connected_(std::move(connected)) {}
  void disconnect() {
    if (const auto connected = connected_.lock()) *connected = false;
  }
  explicit operator bool() const {
    const auto connected = connected_.lock();
    return connected && *connected;
  }

private:
  std::weak_ptr<bool> connected_;
};

template <class... Args>
class Signal {
public:
  using Callback = std::function<void(Args...)>;

  Signal() = default;
  Signal(const Signal&) = delete;
  Signal& operator=(const Signal&) = delete;

  // The callback stays until it is disconnected. The overload with a Scope disconnects it when the scope ends.
  Connection add(Callback callback) {
    if (state_->depth == 0) removeDisconnected();
    auto slot = state_->slots.emplace_back(std::make_shared<Slot>(Slot{std::move(callback)}));
    return Connection(std::shared_ptr<bool>(slot, &slot->connected));
  }
  Connection add(Scope& scope, Callback callback) {
    auto connection = add(std::move(callback));
    scope.hold(state_->slots.back(), [connection]() mutable { connection.disconnect(); });
    return connection;
  }

  void operator()(Args... args) const {
    const auto state = state_;  // keeps the callbacks alive, because one of them may destroy this signal
    ++state->depth;
    for (std::size_t i = 0, count = state->slots.size(); i < count; ++i) {
      const auto slot = state->slots[i];
      if (slot->connected) guarded("a signal's callback", [&] { slot->callback(args...); });
    }
    --state->depth;
  }

  bool empty() const { return size() == 0; }
  std::size_t size() const {
    return std::size_t(std::ranges::count_if(state_->slots, [](const auto& slot) { return slot->connected; }));
  }
  void clear() {
    for (const auto& slot : state_->slots) slot->connected = false;
  }

private:
  struct Slot {
    Callback callback;
    bool connected = true;
  };
  struct State {
    std::vector<std::shared_ptr<Slot>> slots;
    int depth = 0;
  };
  std::shared_ptr<State> state_ = std::make_shared<State>();

  void removeDisconnected() {
    std::erase_if(state_->slots, [](const auto& slot) { return !slot->connected; });
  }
};
