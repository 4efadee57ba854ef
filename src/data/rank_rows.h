#pragma once
// Tables that reward ranks have a row for each interval of them.
#include <algorithm>

// The first row whose interval holds this rank; none without one.
template <class Rows>
auto rowOfRank(const Rows& rows, int rank) {
  const auto found = std::ranges::find_if(rows, [rank](const auto& row) {
    if constexpr (requires { row.RankMin; }) return row.RankMin <= rank && rank <= row.RankMax;
    else return row.IntervalMin <= rank && rank <= row.IntervalMax;
  });
  return found != rows.end() ? &*found : nullptr;
}
