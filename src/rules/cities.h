#pragma once
// Decides which cities of the world map a player can enter.
#include <algorithm>
#include <cstdint>
#include <initializer_list>

#include "data/tables/countries.h"
#include "protocol/core/PlayerRecords.h"

namespace rules {

// A player can enter the cities of his clan, and the neutral cities of `states`: his clan's state and his home state.
inline bool canEnterCity(std::int32_t city, const CLS_Info_Misc& player, std::initializer_list<const ConfigState*> states) {
  return std::ranges::count(player.ListGuildCityMy, city) > 0 ||
         std::ranges::any_of(states, [city](const auto* state) { return state && state->NeutralCity == city; });
}

}  // namespace rules
