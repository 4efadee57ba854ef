#pragma once
// The callback for taps on a row. A copy of the callback runs, because the callback often refills the row, which replaces the
// callback.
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
