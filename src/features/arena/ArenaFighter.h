#pragma once
// Who holds a rank of the arena, as its screens show him: a lord, or where the server names none, the rank's keeper.
#include <algorithm>

#include "data/DataConfigDictionary.h"
#include "protocol/battle/Arena.h"

struct ArenaFighter : CLS_ArenaTopData {
  explicit ArenaFighter(const CLS_ArenaTopData& told);

  std::string portrait;
};

// The first row whose interval holds a rank; none without one.
template <class Row>
const Row* rowOfRank(const DataConfigDictionary<Row>& table, int rank) {
  const auto found =
      std::ranges::find_if(table, [=](const Row& row) { return row.IntervalMin <= rank && rank <= row.IntervalMax; });
  return found != table.end() ? found : nullptr;
}
