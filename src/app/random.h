#pragma once
// Random numbers for everything that needn't agree with the server or another player.
#include <algorithm>
#include <random>

namespace Util {

std::mt19937& generator();  // one for the whole client; tests seed it

int Random(int min, int max);        // without max
float Random(float min, float max);  // with max

// One of them; none of an empty list.
template <class List>
auto* RandomOf(List& list) {
  return list.empty() ? nullptr : &list[std::size_t(Random(0, int(list.size())))];
}

// Shuffles in place.
template <class List>
List& ListRandom(List& myList) {
  std::ranges::shuffle(myList, generator());
  return myList;
}

}  // namespace Util
