#pragma once
// Players keep their levels if designers remove the highest ones from the tables. Then the highest level that is left counts.
#include <algorithm>
#include <cstdint>
#include <iterator>
#include <limits>

#include "engine/fields.h"

namespace rules {

constexpr auto wholeId = std::numeric_limits<std::int64_t>::max();

// Returns the row of a level, or if this level doesn't exist, the row of the highest level that is left. Returns null if there is
// none. `table` must be sorted by id. `levels` says which digits of an id are the level: `wholeId`, 100 for the last two digits,
// or 1000 for the last three.
template <class Table>
auto levelRow(const Table& table, std::int64_t id, std::int64_t levels = wholeId) -> decltype(&*std::begin(table)) {
  const auto idOf = [](const auto& row) { return std::int64_t(fields::get<0>(row)); };
  const auto above = std::ranges::upper_bound(std::begin(table), std::end(table), id, {}, idOf);
  if (above == std::begin(table)) return nullptr;
  const auto& row = *std::prev(above);
  return idOf(row) / levels == id / levels ? &row : nullptr;
}

}  // namespace rules
