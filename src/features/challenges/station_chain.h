#pragma once
// Stations that open one after the other, for the challenges and the matchless generals.
#include <algorithm>
#include <functional>
#include <vector>

#include "data/DataConfigDictionary.h"

namespace stationChain {

// A won station stays open. Other stations need a level of the player. A station with a `Preposition` also needs a victory at the
// station in the previous table row.
template <class Station>
bool isOpen(const DataConfigDictionary<Station>& table, std::int32_t id, const std::vector<std::int32_t>& won, int level) {
  const auto isWon = [&](const Station& row) { return std::ranges::count(won, row.Id) > 0; };
  const auto* station = table.find(id);
  if (!station) return false;
  const bool reached = station->Preposition == 0 || (station != table.begin() && isWon(station[-1]));
  return isWon(*station) || (reached && level >= station->OpenLevel);
}

// Returns the station that a section shows at first: the last open one, or the first if none is open. Returns 0 if there are no
// stations.
inline std::int32_t furthest(const std::vector<std::int32_t>& ids, const std::function<bool(std::int32_t)>& open) {
  const auto last = std::find_if(ids.rbegin(), ids.rend(), open);
  return last != ids.rend() ? *last : ids.empty() ? 0 : ids.front();
}

}  // namespace stationChain
