#pragma once
// Calculates prices. The client displays them, and the servers charge them.
#include <algorithm>
#include <cmath>
#include <cstdint>
#include <span>

#include "data/tables/buildings.h"
#include "data/tables/clans.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "protocol/core/Info.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/economy/Speedup.h"

namespace rules {

struct Resources {
  std::int64_t silver = 0, food = 0, wood = 0, iron = 0;
};

inline Resources needOf(const CLS_BuildingPlayerInfo& building) {
  return {building.CostGold, building.CostFood, building.CostWood, building.CostIron};
}

// True if the lord has more of every resource than `need`.
inline bool hasMoreThan(const CLS_Info_Base& lord, const Resources& need) {
  return lord.Silver > need.silver && lord.Food > need.food && lord.Wood > need.wood && lord.Iron > need.iron;
}

// Prices for finishing jobs at once and for missing resources.
struct TimePrices {
  std::span<const ConfigTimeCost> ranges;
  // A building upgrade or a recruitment can be finished for free if at most this many milliseconds are left.
  std::int32_t freeBuilding = 0, freeTraining = 0;
  float ingotsForTenThousand = 0;  // price of 10000 units of a resource, in ingots

  int freeMinutes() const { return freeBuilding / 60'000; }
  bool isFree(float minutes) const { return minutes <= float(freeMinutes()); }

  int ingotsForTime(float minutes) const { return price(minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount); }
  int goldForTime(float minutes) const { return price(minutes, &ConfigTimeCost::GoldPrice, &ConfigTimeCost::GoldQuickCount); }

  // Price in gold to finish a job at once. For recruiting, the result of ingotsForTime() is an amount of gold, not ingots.
  int priceToFinish(ESpeedup work, float minutes) const {
    const int free = work == ESpeedup::建筑 ? freeBuilding : work == ESpeedup::募兵 ? freeTraining : 0;
    if (minutes <= float(free / 60'000)) return 0;
    return work == ESpeedup::募兵 ? ingotsForTime(minutes) : goldForTime(minutes);
  }

  // Price in ingots of the resources that the lord lacks.
  int ingotsForMissing(const Resources& need, const CLS_Info_Base& lord) const {
    const auto lacking = [](std::int64_t needed, std::int64_t owned) { return std::max<std::int64_t>(needed - owned, 0); };
    const auto all = lacking(need.silver, lord.Silver) + lacking(need.food, lord.Food) + lacking(need.wood, lord.Wood) +
                     lacking(need.iron, lord.Iron);
    return int(std::ceil(float(all) * ingotsForTenThousand / 10'000));
  }

  // Price in ingots to finish the upgrade of a building at once, including the resources that the lord lacks.
  int ingotsToFinish(float minutes, const CLS_BuildingPlayerInfo& building, const CLS_Info_Base& lord) const {
    const auto need = building.IsInBuilding ? Resources() : needOf(building);  // an upgrade in progress is already paid
    if (isFree(minutes) && (building.IsInBuilding || hasMoreThan(lord, need))) return 0;
    return ingotsForTime(minutes) + ingotsForMissing(need, lord);
  }

  // Price in gold to recruit soldiers at once. For recruiting, the table's columns Price and QuickCount contain gold, not ingots.
  int priceToRecruit(int minutes) const { return price(minutes, minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount); }

private:
  using Column = double ConfigTimeCost::*;

  // Uses the last price range that begins at `from` minutes or earlier. The price is `beginning`, plus `further` for each minute
  // after the beginning of the range.
  int price(int minutes, int from, Column further, Column beginning) const {
    const ConfigTimeCost* best = nullptr;
    for (const auto& range : ranges)
      if (range.Id <= from && (!best || range.Id > best->Id)) best = &range;
    return best ? int(std::ceil((minutes - best->Id) * (best->*further) + best->*beginning)) : 0;
  }
  // Rounds `minutes` up. A price range that begins at 60 minutes only applies if more than 60 minutes are left.
  int price(float minutes, Column further, Column beginning) const {
    const int whole = int(std::ceil(minutes));
    return price(whole, whole - 1, further, beginning);
  }
};

inline int minutesToTrain(int soldiers, int perHour) {
  return perHour > 0 ? int(std::ceil(float(soldiers) * 60 / float(perHour))) : 0;
}

// Returns the usual price of a piece of equipment at its enhancement level, or if designers have removed this level, at the
// highest one that is left. `levels`: the table ConfigEquipIntensify.
template <class Levels>
std::int64_t usualPrice(const CLS_EquipInfo& piece, const Levels& levels) {
  const ConfigEquipIntensify* reached = nullptr;
  for (const ConfigEquipIntensify& level : levels)
    if (level.EquipId == piece.ConfigId && level.IntensityId <= piece.Intensify &&
        (!reached || level.IntensityId > reached->IntensityId))
      reached = &level;
  return reached ? reached->PriceIntensify : 0;
}

// Tax on the sale of `count` units at `price` each. The tax rate is `rate` up to the usual price, and `above` for the rest of the
// price. Both rates are in 1/10000.
inline std::int64_t saleTax(std::int64_t price, std::int64_t usual, std::int64_t count, std::int64_t rate, std::int64_t above) {
  const auto parts = std::min(price, usual) * rate + std::max<std::int64_t>(price - usual, 0) * above;
  return ((parts * count + 50) / 100 + 99) / 100;
}

// Payment of a price in gold. The player pays ingots instead of the gold that he lacks.
struct Payment {
  std::int64_t gold = 0, ingots = 0;
};
inline Payment inGold(std::int64_t price, std::int64_t owned, std::int64_t goldForAnIngot) {
  const auto gold = std::min(price, owned), rate = std::max<std::int64_t>(goldForAnIngot, 1);
  return {gold, (price - gold + rate - 1) / rate};
}

// Price of the goods, multiplied by 100, because a discount can lead to a fraction. If the shop's screen doesn't list the goods
// (`Display` isn't 1), the fraction is removed.
inline std::int64_t shopPrice(const ConfigShopGoods& goods) {
  const auto price = std::int64_t(goods.Price) * goods.Discount;
  return goods.Display == 1 ? price : price / 100 * 100;
}

// Price of one item in the clan's shop, paid with contribution points. Rounding errors of float make some prices 1 point lower:
// 21 % of 300 is 62 instead of 63. Don't use double, because these prices must not change.
inline int clanShopPrice(const ConfigBossStory& goods) { return int(float(goods.Discount) / 100 * float(goods.Price)); }

// Price to sign in for a missed day. The first one costs `first`, and each further one `factor` times as much as the previous
// one. `most` is the highest price.
inline double missedDayPrice(double first, double factor, double most, int madeUpBefore) {
  return std::min(most, first * std::pow(factor, madeUpBefore));
}

// Price to replace the affixes (extra attributes) of a piece of equipment. `prices` contains the prices for 0, 1, 2 and
// more locked affixes, such as "1|2|4|8".
inline int recastPrice(std::string_view prices, std::size_t locked) {
  const auto all = splitInts(prices, '|');
  return all.empty() ? 0 : all[std::min(locked, all.size() - 1)];
}

}  // namespace rules
