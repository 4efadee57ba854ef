#pragma once
// The card pools of the banquet hall: sets of cards from which players get random generals. Each pool is a row of ConfigDraw.
#include <string_view>
#include <vector>

#include "engine/date_time.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

namespace draw_pools {

std::vector<const ConfigDraw*> open();        // pools that are open now, in the order in which the screen shows them
TimeSpan timeLeft(const ConfigDraw& pool);    // time until the pool closes; 0 if it has no countdown
std::int32_t ticket(const ConfigDraw& pool);  // id of the item with which players can pay instead of the game's currency
CLS_AwardItem cost(std::string_view column);  // parses a price such as "21|63000101|10": EAwardType, id, count

}  // namespace draw_pools
