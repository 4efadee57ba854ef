#pragma once
// What a row's tap does. Often that fills the row anew, and so replaces the action while it runs: it runs as a copy.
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
