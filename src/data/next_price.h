#pragma once
#include <optional>
#include <string>

#include "data/tables/lord.h"

// Returns the price of the next purchase after `bought` purchases today, or nothing if the player can't buy more today.
std::optional<std::int32_t> nextPrice(int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* cost);

// Returns the text key of the message "You can't buy more today". But if the player can still reach a higher VIP level, returns
// `advice`, the text key of a message that also recommends a higher VIP level.
std::string purchaseLimitText(const std::string& advice);
