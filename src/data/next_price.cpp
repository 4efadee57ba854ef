/*
 * Finds the price of the next daily purchase and the message for a player who has reached the
 * limit.
 */
#include "data/next_price.h"

#include "data/lord.h"
#include "data/unlocks.h"

// The table is keyed by the number of the purchase: after 2 purchases, row 3 holds the price. With
// a limit of 3, a fourth purchase gets no price, even if row 4 exists.
std::optional<std::int32_t> nextPrice(int bought, std::int32_t ConfigVipPrivilege::* limit, std::int32_t ConfigBuyCost::* cost) {
  const auto* rights = UIDataManager::GetVipPrivilege();
  const auto* row = ConfigUtil::mConfigBuyCostData.find(bought + 1);
  if (!rights || !row || bought >= rights->*limit) return {};
  return row->*cost;
}

std::string purchaseLimitText(const std::string& advice) {
  return ConfigUtil::mConfigVipPrivilegeData.find(lord().VipLevel + 1) ? advice : "LangIns_20190628_045";
}
