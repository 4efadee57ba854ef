/*
 * Keeps a list of functions that each delete one account object, and runs them all at logout.
 */
#include "data/account.h"

#include <utility>
#include <vector>

#include "app/Singleton.h"
#include "engine/script/classes.h"

namespace {
std::vector<std::function<void()>> held;
}

void detail::rememberForLogout(std::function<void()> forget) {
  if (held.empty()) singletons::remember(forgetAccount);
  held.push_back(std::move(forget));
}

void forgetAccount() {
  while (!held.empty()) {
    // Taken off the list before the call, so the loop also handles objects registered meanwhile.
    // The newest goes first.
    const auto forget = std::move(held.back());
    held.pop_back();
    forget();
  }
  script::forgetInstances();
}
