#include "features/buildings/finish_price.h"

#include <algorithm>
#include <cmath>

#include "data/global_constants.h"
#include "data/lord.h"
#include "data/tables/buildings.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"

namespace {

// By the last row of the table that begins at `from` minutes or before.
int timeCost(int minutes, int from, double ConfigTimeCost::*price, double ConfigTimeCost::*base) {
  const ConfigTimeCost* best = nullptr;
  for (const auto& row : ConfigUtil::mConfigTimeCostData)
    if (row.Id <= from && (!best || row.Id > best->Id)) best = &row;
  return best ? int(std::ceil((minutes - best->Id) * (best->*price) + best->*base)) : 0;
}

// Begun minutes count, and a row holds only beyond its own.
int buildingCost(float minutes, double ConfigTimeCost::*price, double ConfigTimeCost::*base) {
  const int whole = int(std::ceil(minutes));
  return timeCost(whole, whole - 1, price, base);
}

}  // namespace

int GetFreeTime() {
  const auto* vip = UIDataManager::GetVipPrivilege();
  return vip ? vip->FreeBiuld / 60'000 : 0;
}

int GetTimeCostIngot(float minutes) { return buildingCost(minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount); }
int FreeNumberOfGoldPiecesNeed(float minutes) {
  return buildingCost(minutes, &ConfigTimeCost::GoldPrice, &ConfigTimeCost::GoldQuickCount);
}

int GetConsumeCost(const Resources& need) {
  const auto lacking = [](std::int64_t needed, std::int64_t owned) { return std::max<std::int64_t>(needed - owned, 0); };
  const auto all = lacking(need.silver, lord().Silver) + lacking(need.food, lord().Food) + lacking(need.wood, lord().Wood) +
                   lacking(need.iron, lord().Iron);
  const auto prices = UIDataManager::GetGlobalConfigDataList(EGlobalId::一万资源花费元宝);
  return prices.empty() ? 0 : int(std::ceil(float(all) * prices[0] / 10'000));
}

bool CheckIsMatEnough(const Resources& need) {
  return lord().Silver > need.silver && lord().Food > need.food && lord().Wood > need.wood && lord().Iron > need.iron;
}

int CalculateTheWing(int minutes, const Resources& need) {
  return timeCost(minutes, minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount) + GetConsumeCost(need);
}
