#pragma once
// Rules for stations (enemy armies) that are unlocked one after the other. The challenges and the matchless generals use them.
#include <algorithm>
#include <functional>
#include <vector>

#include "data/DataConfigDictionary.h"

namespace stationChain {

// Returns true if the player can fight at a station. A station that he has won stays unlocked. For the others, his level must be
// high enough. If a station has a `Preposition`, he must also have won the station in the previous table row.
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
