#pragma once
// Players keep their levels if designers remove the highest ones from the tables. Then the highest level that is left counts.
#include <cstdint>

namespace rules {

// For tables in which the last digits of an id are a level: two digits, or three if `levels` is 1000. Returns `id`, or if this
// level doesn't exist, the id of the highest level that is left.
template <class Exists>
std::int64_t highestLeft(std::int64_t id, std::int64_t levels, const Exists& exists) {
  while (id % levels > 0 && !exists(id)) --id;
  return id;
}

}  // namespace rules
