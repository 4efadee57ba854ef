#pragma once
// The callback for taps on a row. It runs as a copy, because it often refills the row and so replaces itself.
#include <functional>

template <class... Args>
class RowAction {
public:
  template <class Action>
    requires std::is_assignable_v<std::function<void(Args...)>&, Action>
  RowAction& operator=(Action action) {
    action_ = std::move(action);
    return *this;
  }

  void operator()(Args... arguments) const {
    if (const auto kept = action_) kept(arguments...);
  }

private:
  std::function<void(Args...)> action_;
};
