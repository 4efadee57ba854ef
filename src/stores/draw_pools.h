#pragma once
// The pools of the banquet hall, and what their columns say.
#include <string_view>
#include <vector>

#include "engine/date_time.h"
#include "protocol/core/ItemRecords.h"

struct ConfigDraw;

namespace draw_pools {

std::vector<const ConfigDraw*> open();        // now, in the order of the list
TimeSpan timeLeft(const ConfigDraw& pool);    // 0 where it isn't to be shown
std::int32_t ticket(const ConfigDraw& pool);  // the item that pays a draw
CLS_AwardItem cost(std::string_view column);  // "type|item|count"

}  // namespace draw_pools
