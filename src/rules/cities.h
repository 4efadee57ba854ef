#pragma once
// Decides which cities of the world map a player can enter, and how strong their guards are.
#include <algorithm>
#include <cstdint>
#include <initializer_list>

#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "protocol/core/PlayerRecords.h"

namespace rules {

// A player can enter the cities of his clan, and the neutral cities of `states`: his clan's state and his home state.
inline bool canEnterCity(std::int32_t city, const CLS_Info_Misc& player, std::initializer_list<const ConfigState*> states) {
  return std::ranges::count(player.ListGuildCityMy, city) > 0 ||
         std::ranges::any_of(states, [city](const auto* state) { return state && state->NeutralCity == city; });
}

// Returns the id of the battle (ConfigStage) against a guard of the city. Small towns have weaker guards.
inline std::int32_t guardStage(const ConfigBuilding& garrison, const ConfigCity& city) {
  constexpr std::int32_t smallTown = 5;
  return garrison.StageId - (city.CityType == smallTown ? 1 : 0);
}

}  // namespace rules
