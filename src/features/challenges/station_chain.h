#pragma once
// Stations that open one after the other: those of the challenges, and of the matchless.
#include <algorithm>
#include <functional>
#include <vector>

#include "data/DataConfigDictionary.h"

namespace stationChain {

// One that was won stays open. Others open with the lord's level; with a `Preposition`, only after the row before theirs.
template <class Station>
bool isOpen(const DataConfigDictionary<Station>& table, std::int32_t id, const std::vector<std::int32_t>& won, int level) {
  const auto isWon = [&](const Station& row) { return std::ranges::count(won, row.Id) > 0; };
  const auto* station = table.find(id);
  if (!station) return false;
  const bool reached = station->Preposition == 0 || (station != table.begin() && isWon(station[-1]));
  return isWon(*station) || (reached && level >= station->OpenLevel);
}

// What a section shows first: its last open station, else its first; 0 without any.
inline std::int32_t furthest(const std::vector<std::int32_t>& ids, const std::function<bool(std::int32_t)>& open) {
  const auto last = std::find_if(ids.rbegin(), ids.rend(), open);
  return last != ids.rend() ? *last : ids.empty() ? 0 : ids.front();
}

}  // namespace stationChain
