#pragma once
// Stores the callback for taps on a row of a list. A tap runs a copy of the callback, because the callback often updates the row,
// and the update replaces the stored callback.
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
