#pragma once
#include <optional>
#include <string>

#include "data/tables/lord.h"

// Returns the price of one more purchase today, or nothing if the player has reached the limit of his VIP level.
std::optional<std::int32_t> nextPrice(int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* cost);

// Returns `advice`, a text that recommends a higher VIP level. At the highest level, returns a text without this advice.
std::string purchaseLimitText(const std::string& advice);
