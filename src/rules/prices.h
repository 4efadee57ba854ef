#pragma once
// Prices that the client shows and the servers take.
#include <algorithm>
#include <cmath>
#include <cstdint>
#include <span>

#include "data/tables/buildings.h"
#include "data/tables/clans.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "protocol/core/Info.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/economy/Speedup.h"

namespace rules {

struct Resources {
  std::int64_t silver = 0, food = 0, wood = 0, iron = 0;
};

inline Resources needOf(const CLS_BuildingPlayerInfo& building) {
  return {building.CostGold, building.CostFood, building.CostWood, building.CostIron};
}

// More than that of each.
inline bool hasPlenty(const CLS_Info_Base& lord, const Resources& need) {
  return lord.Silver > need.silver && lord.Food > need.food && lord.Wood > need.wood && lord.Iron > need.iron;
}

struct TimePrices {
  std::span<const ConfigTimeCost> ranges;
  std::int32_t freeBuilding = 0, freeTraining = 0;  // milliseconds, by the lord's VIP level
  float ingotsForTenThousand = 0;                   // resources

  int freeMinutes() const { return freeBuilding / 60'000; }
  bool isFree(float minutes) const { return minutes <= float(freeMinutes()); }

  int ingots(float minutes) const { return price(minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount); }
  int gold(float minutes) const { return price(minutes, &ConfigTimeCost::GoldPrice, &ConfigTimeCost::GoldQuickCount); }

  // What is under way, in gold. Soldiers take as many coins as others take ingots.
  int toFinish(ESpeedup work, float minutes) const {
    const int free = work == ESpeedup::建筑 ? freeBuilding : work == ESpeedup::募兵 ? freeTraining : 0;
    if (minutes <= float(free / 60'000)) return 0;
    return work == ESpeedup::募兵 ? ingots(minutes) : gold(minutes);
  }

  // For what the lord lacks.
  int ingots(const Resources& need, const CLS_Info_Base& lord) const {
    const auto lacking = [](std::int64_t needed, std::int64_t owned) { return std::max<std::int64_t>(needed - owned, 0); };
    const auto all = lacking(need.silver, lord.Silver) + lacking(need.food, lord.Food) + lacking(need.wood, lord.Wood) +
                     lacking(need.iron, lord.Iron);
    return int(std::ceil(float(all) * ingotsForTenThousand / 10'000));
  }

  // A building's next level. The last minutes are free to whom nothing is lacking.
  int ingots(float minutes, const CLS_BuildingPlayerInfo& building, const CLS_Info_Base& lord) const {
    const auto need = building.IsInBuilding ? Resources() : needOf(building);  // it has been paid for
    if (isFree(minutes) && (building.IsInBuilding || hasPlenty(lord, need))) return 0;
    return ingots(minutes) + ingots(need, lord);
  }

  // Soldiers, in gold: as much as others pay in ingots.
  int soldiers(int minutes) const { return price(minutes, minutes, &ConfigTimeCost::Price, &ConfigTimeCost::QuickCount); }

private:
  using Column = double ConfigTimeCost::*;

  // By the last range that begins at `from` minutes or before.
  int price(int minutes, int from, Column further, Column beginning) const {
    const ConfigTimeCost* best = nullptr;
    for (const auto& range : ranges)
      if (range.Id <= from && (!best || range.Id > best->Id)) best = &range;
    return best ? int(std::ceil((minutes - best->Id) * (best->*further) + best->*beginning)) : 0;
  }
  // Begun minutes count, and a range holds only beyond its own.
  int price(float minutes, Column further, Column beginning) const {
    const int whole = int(std::ceil(minutes));
    return price(whole, whole - 1, further, beginning);
  }
};

inline int minutesToTrain(int soldiers, int perHour) {
  return perHour > 0 ? int(std::ceil(float(soldiers) * 60 / float(perHour))) : 0;
}

// Of what goes beyond the usual price it is more. Rates are in 1/10000.
inline std::int64_t saleTax(std::int64_t price, std::int64_t usual, std::int64_t count, std::int64_t rate, std::int64_t above) {
  const auto parts = std::min(price, usual) * rate + std::max<std::int64_t>(price - usual, 0) * above;
  return ((parts * count + 50) / 100 + 99) / 100;
}

// What is priced in gold: ingots make up for what is lacking of it.
struct Payment {
  std::int64_t gold = 0, ingots = 0;
};
inline Payment inGold(std::int64_t price, std::int64_t owned, std::int64_t goldForAnIngot) {
  const auto gold = std::min(price, owned), rate = std::max<std::int64_t>(goldForAnIngot, 1);
  return {gold, (price - gold + rate - 1) / rate};
}

// One piece, in hundredths of a coin: only the sum is cut to whole coins. Goods that the shop doesn't list are sold on other
// screens, at whole prices.
inline std::int64_t shopPrice(const ConfigShopGoods& goods) {
  const auto price = std::int64_t(goods.Price) * goods.Discount;
  return goods.Display == 1 ? price : price / 100 * 100;
}

// One piece, in contribution to the clan. Single precision decides where the result is nearly whole: 21 % of 300 cost 62.
inline int clanShopPrice(const ConfigBossStory& goods) { return int(float(goods.Discount) / 100 * float(goods.Price)); }

// Makes up for a missed day of signing in: each one costs `factor` times as much as the one before.
inline double missedDayPrice(double first, double factor, double most, int madeUpBefore) {
  return std::min(most, first * std::pow(factor, madeUpBefore));
}

// Recasts a piece of equipment. `prices` has an entry for each number of locked affixes: "1|2|4|8".
inline int recastPrice(std::string_view prices, std::size_t locked) {
  const auto all = splitInts(prices, '|');
  return all.empty() ? 0 : all[std::min(locked, all.size() - 1)];
}

}  // namespace rules
