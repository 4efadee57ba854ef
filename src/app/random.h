#pragma once
// Random numbers for everything that needn't agree with the server or another player.
#include <algorithm>
#include <random>

namespace Util {

std::mt19937& generator();  // one for the whole client; tests seed it

int Random(int min, int max);        // without max
float Random(float min, float max);  // with max

// Shuffles in place.
template <class List>
List& ListRandom(List& myList) {
  std::ranges::shuffle(myList, generator());
  return myList;
}

}  // namespace Util
