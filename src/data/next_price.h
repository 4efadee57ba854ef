#pragma once
#include <optional>
#include <string>

#include "data/tables/lord.h"

// Returns the price of the next purchase after `bought` purchases today, or nothing if the player can't buy more today.
std::optional<std::int32_t> nextPrice(int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* cost);

// Returns the text key of the message that the player can't buy more today. This is `advice`, which also recommends a higher VIP
// level, unless he has the highest level.
std::string purchaseLimitText(const std::string& advice);
