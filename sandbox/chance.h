#pragma once
// Random numbers for the stand-in servers.
#include <vector>

#include "engine/random.h"

inline Random& chance() {
  static Random random;
  return random;
}

template <class T>
const T& oneOf(const std::vector<T>& all) {
  return all.at(std::size_t(chance().between(0, int(all.size()))));
}
