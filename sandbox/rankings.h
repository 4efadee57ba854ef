#pragma once
// Rankings of clans, and of lords by level, power, best general, and best equipment for each slot.
#include <optional>
#include <vector>

#include "World.h"
#include "protocol/social/Top.h"

namespace rankings {

std::optional<CLS_TopData> entryOf(const Player& lord, ETopType type);  // empty if the lord has nothing to rank
std::vector<CLS_TopData> all(World& world, ETopType type);              // the best first
std::int32_t placeOf(const Player& lord, ETopType type);                // from 1; 0: not ranked

}  // namespace rankings
