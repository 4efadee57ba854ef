#pragma once
// Finds the row for a rank in a table. Each row of such a table applies to a range of ranks, such as 4 to 10.
#include <algorithm>

// Returns the first row whose range contains `rank`, or null.
template <class Rows>
auto rowOfRank(const Rows& rows, int rank) {
  const auto found = std::ranges::find_if(rows, [rank](const auto& row) {
    if constexpr (requires { row.RankMin; }) return row.RankMin <= rank && rank <= row.RankMax;
    else return row.IntervalMin <= rank && rank <= row.IntervalMax;
  });
  return found != rows.end() ? &*found : nullptr;
}
