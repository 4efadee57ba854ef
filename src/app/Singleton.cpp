/*
 * Keeps a stack of release callbacks. Each is removed before it runs, so it may add others.
 */
#include "app/Singleton.h"

#include <utility>

namespace {
std::vector<std::function<void()>> releases;
}

void singletons::remember(std::function<void()> release) { releases.push_back(std::move(release)); }

void singletons::releaseAll() {
  while (!releases.empty()) {
    const auto release = std::move(releases.back());
    releases.pop_back();
    release();
  }
}
