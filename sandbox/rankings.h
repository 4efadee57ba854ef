#pragma once
// Rankings of clans and lords. Lords are ranked by level, power, best general, and best equipment in each slot.
#include <optional>
#include <vector>

#include "World.h"
#include "protocol/social/Top.h"
#include "rules/rankings.h"

namespace rankings {

// Returns the lord's entry, if any, such as his best general. `equipValue` finds the best piece of equipment.
std::optional<CLS_TopData> entryOf(const Player& lord, ETopType type,
                                   std::int64_t (*equipValue)(const CLS_EquipInfo&) = rules::equipPower);
std::vector<CLS_TopData> all(World& world, ETopType type);  // up to 100 entries, the best first
std::int32_t placeOf(const Player& lord, ETopType type);    // the lord's rank, from 1; 0: not among the first 100

}  // namespace rankings
