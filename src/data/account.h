#pragma once
// Data of the logged-in account. account<T>() returns one object of class T. The object is created at the first use and deleted
// at logout:
//
//   account<TaskLists>().ListTask = answer.ListTask;
//
// Don't keep a reference to the object after a logout.
#include <functional>
#include <memory>

#include "engine/scope.h"

void forgetAccount();  // deletes all account data from memory; called at logout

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

// Ends at logout. Use it for delayed calls that no screen or component owns, so that they don't run for the next account.
inline Scope& accountScope() { return account<Scope>(); }
