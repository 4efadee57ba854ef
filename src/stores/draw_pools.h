#pragma once
// The card pools of the banquet hall, and the meaning of their table columns.
#include <string_view>
#include <vector>

#include "engine/date_time.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

namespace draw_pools {

std::vector<const ConfigDraw*> open();        // pools that are open now, in the order of the list
TimeSpan timeLeft(const ConfigDraw& pool);    // 0 if the time shouldn't be shown
std::int32_t ticket(const ConfigDraw& pool);  // item that pays for a draw
CLS_AwardItem cost(std::string_view column);  // parses "type|item|count"

}  // namespace draw_pools
