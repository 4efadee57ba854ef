#pragma once
// Tables that reward ranks have a row for each interval of them.
#include <algorithm>

#include "data/DataConfigDictionary.h"

// The first row whose interval holds this rank; none without one.
template <class Row>
const Row* rowOfRank(const DataConfigDictionary<Row>& table, int rank) {
  const auto found = std::ranges::find_if(table, [rank](const Row& row) {
    if constexpr (requires { row.RankMin; }) return row.RankMin <= rank && rank <= row.RankMax;
    else return row.IntervalMin <= rank && rank <= row.IntervalMax;
  });
  return found != table.end() ? found : nullptr;
}
