#pragma once
// The card pools of the banquet hall, from which players draw generals and items. Reads them from the table ConfigDraw.
#include <string_view>
#include <vector>

#include "engine/date_time.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

namespace draw_pools {

std::vector<const ConfigDraw*> open();        // pools that are open now, in the order in which the screen shows them
TimeSpan timeLeft(const ConfigDraw& pool);    // time until the pool closes; 0 if screens show no time for this pool
std::int32_t ticket(const ConfigDraw& pool);  // id of the item that pays for draws
CLS_AwardItem cost(std::string_view column);  // parses "type|item|count"

}  // namespace draw_pools
