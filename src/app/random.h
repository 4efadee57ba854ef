#pragma once
// Random numbers for this client only. The server and other players get different ones.
#include <algorithm>
#include <random>

namespace Util {

std::mt19937& generator();  // used by all functions below; tests set its seed

int Random(int min, int max);        // excludes max
float Random(float min, float max);  // includes max

// Returns how many seconds to wait before the next attempt to reach a server. The maximum pause doubles with each failed attempt,
// up to 32 seconds. The actual pause is partly random, so that not all clients return in the same second after an outage.
double retryPause(int failedAttempts);

// Returns a pointer to a random element; null if the list is empty.
template <class List>
auto* RandomOf(List& list) {
  return list.empty() ? nullptr : &list[std::size_t(Random(0, int(list.size())))];
}

// Shuffles the list in place.
template <class List>
List& ListRandom(List& myList) {
  std::ranges::shuffle(myList, generator());
  return myList;
}

}  // namespace Util
