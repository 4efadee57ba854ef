#pragma once
// The rankings of lords: by themselves, by their best general, by their best piece of equipment for a slot.
#include <optional>
#include <vector>

#include "World.h"
#include "protocol/social/Top.h"

namespace rankings {

std::optional<CLS_TopData> entryOf(const Player& lord, ETopType type);  // none without a general or a piece for that slot
std::vector<CLS_TopData> all(World& world, ETopType type);              // the best first
std::int32_t placeOf(const Player& lord, ETopType type);                // from 1; 0: not ranked

}  // namespace rankings
