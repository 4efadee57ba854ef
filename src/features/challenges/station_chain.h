#pragma once
// Rules for stations (enemy armies) that the player unlocks one after the other.
#include <algorithm>
#include <functional>
#include <vector>

#include "data/DataConfigDictionary.h"

namespace stationChain {

// Returns true if the player can fight at a station: he has already won it, or he has reached its OpenLevel and won the station
// in the previous table row. If `Preposition` is 0, he doesn't need that earlier victory.
template <class Station>
bool isOpen(const DataConfigDictionary<Station>& table, std::int32_t id, const std::vector<std::int32_t>& won, int level) {
  const auto isWon = [&](const Station& row) { return std::ranges::count(won, row.Id) > 0; };
  const auto* station = table.find(id);
  if (!station) return false;
  const bool reached = station->Preposition == 0 || (station != table.begin() && isWon(station[-1]));
  return isWon(*station) || (reached && level >= station->OpenLevel);
}

// Returns the station that is selected when a section opens: the last unlocked station, or the first station if all are locked.
// Returns 0 if there are no stations.
inline std::int32_t defaultStation(const std::vector<std::int32_t>& ids, const std::function<bool(std::int32_t)>& open) {
  const auto last = std::find_if(ids.rbegin(), ids.rend(), open);
  return last != ids.rend() ? *last : ids.empty() ? 0 : ids.front();
}

}  // namespace stationChain
