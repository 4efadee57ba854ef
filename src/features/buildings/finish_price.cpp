/*
 * Gathers the price rules from the config tables and the player's VIP privileges, and leaves the
 * arithmetic to rules::TimePrices. timePrices() builds the rules anew on each call, so the prices
 * follow a changed VIP level without a cache to update. Without VIP data, the free minutes are 0.
 */
#include "features/buildings/finish_price.h"

#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"

rules::TimePrices timePrices() {
  const auto& ranges = ConfigUtil::mConfigTimeCostData;
  const auto* vip = UIDataManager::GetVipPrivilege();
  const auto forResources = UIDataManager::GetGlobalConfigDataList(EGlobalId::一万资源花费元宝);
  return {.ranges = {ranges.begin(), ranges.size()},
          .freeBuilding = vip ? vip->FreeBiuld : 0,
          .freeTraining = vip ? vip->FreeConscription : 0,
          .ingotsForTenThousand = forResources.empty() ? 0 : forResources[0]};
}

int GetFreeTime() { return timePrices().freeMinutes(); }
int GetTimeCostIngot(float minutes) { return timePrices().ingotsForTime(minutes); }
int FreeNumberOfGoldPiecesNeed(float minutes) { return timePrices().goldForTime(minutes); }
// lord() supplies what the player owns, to compare with `need`.
int GetConsumeCost(const Resources& need) { return timePrices().ingotsForMissing(need, lord()); }
int CalculateTheWing(int minutes, const Resources& need) { return timePrices().priceToRecruit(minutes) + GetConsumeCost(need); }
