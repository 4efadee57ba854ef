#pragma once
// Decides which cities of the world map a player can enter.
#include <algorithm>
#include <cstdint>

#include "data/tables/countries.h"
#include "protocol/core/PlayerRecords.h"

namespace rules {

// A player can enter the cities of his clan, and the neutral city of his home region.
inline bool canEnterCity(std::int32_t city, const CLS_Info_Misc& player, const ConfigState* home) {
  return std::ranges::count(player.ListGuildCityMy, city) > 0 || (home && home->NeutralCity == city);
}

}  // namespace rules
