#pragma once
#include <optional>
#include <string>

#include "data/tables/lord.h"

// What it costs to buy once more today. None where the player has bought as often as his VIP level allows.
std::optional<std::int32_t> nextPrice(int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* cost);

// Returns `advice`, a text that recommends a higher VIP level; at the highest level, one without that.
std::string purchaseLimitText(const std::string& advice);
