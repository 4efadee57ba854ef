#pragma once
// What belongs to the account that is logged in: made at first use, gone with logout, so that the next account begins afresh.
//
//   account<TaskLists>().ListTask = answer.ListTask;
//
// Any class with a plain constructor will do. Keep no reference to it over a logout.
#include <functional>
#include <memory>

void forgetAccount();  // logout

namespace detail {
void rememberForLogout(std::function<void()> forget);
}

template <class State>
State& account() {
  static std::unique_ptr<State> state;
  if (!state) {
    state = std::make_unique<State>();
    detail::rememberForLogout([] { state.reset(); });
  }
  return *state;
}
