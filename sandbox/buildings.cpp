// The buildings of the player's own city (the fief). Some of them produce resources until their storage is full.
#include <algorithm>

#include "answers.h"
#include "awards.h"
#include "bonuses.h"
#include "cheats.h"
#include "crowd.h"
#include "data/tables/lord.h"
#include "deeds.h"
#include "fief.h"
#include "protocol/economy/BuildingPlayer.h"
#include "sciences.h"
#include "tables.h"

namespace {

// A player's city, kept in player.of. Buildings is empty until fief::buildingsOf fills it;
// StocksTold is when the client last got the stocks by the list or the regular push.
struct Fief {
  std::vector<Building> Buildings;
  DateTime StocksTold;
};

// The last two digits of an id are the level: type 1201 at level 3 gives 21,120,103. A level above
// 99 would run into the ids of the next type.
std::int32_t idOf(const Building& building) {
  return highestLeft<ConfigBuilding>(21'000'000 + building.Type * 100 + building.Level, 100);
}

// The limits are copies in player.base, so this must run again whenever the depot is created or
// rises, as fief::buildingsOf and fief::finishUpgradeIfDue do.
void updateStorageLimits(Player& player, const Building& depot) {
  const auto& config = fief::configOf(depot);
  player.base.CapacityWood = config.CapacityWood;
  player.base.CapacityIron = config.CapacityIron;
  player.base.CapacityFood = config.CapacityFood;
}

// Returns the resource that a building produces. Empty for buildings that produce none, such as barracks.
std::optional<EAwardType> yieldOf(const Building& building) {
  // Types 1200 to 1299 produce resources, and the last digit selects which: 1203 gives wood.
  // Digits other than 1, 2 and 3 give iron.
  if (building.Type / 100 != 12) return {};
  switch (building.Type % 10) {
    case 1: return EAwardType::银两;
    case 2: return EAwardType::粮草;
    case 3: return EAwardType::木材;
    default: return EAwardType::铁矿;
  }
}

// Applies the player's current bonus to the table's yield and cuts the result to a whole number:
// 1,000 with a share of 0.25 gives 1,250. With levelsAbove = 1 it tells the rate after the next
// upgrade.
std::int32_t perHour(Player& player, const Building& building, int levelsAbove = 0) {
  using enum EAwardType;
  const auto kind = yieldOf(building);
  const auto more = kind == 银两   ? Bonus::银两产量
                    : kind == 粮草 ? Bonus::粮草产量
                    : kind == 木材 ? Bonus::木材产量
                                   : Bonus::铁矿产量;
  return std::int32_t(fief::configOf(building, levelsAbove).Yield * (1 + shareOf(bonusesOf(player), more)));
}

// The stock of resources isn't stored but computed from the time since HarvestedAt, up to the
// capacity: 2.5 hours at 1,000 per hour give 2,500, or 2,000 if the capacity is 2,000. Soldiers
// are stored in Recruits and count as 0 while training runs.
std::int64_t stockOf(Player& player, const Building& building, DateTime time = DateTime::Now()) {
  if (fief::troopTypeOf(building)) return building.Training.Running ? 0 : building.Recruits;
  const double hours = (time - building.HarvestedAt).TotalHours();
  return std::min<std::int64_t>(fief::configOf(building).Capacity, std::int64_t(perHour(player, building) * hours));
}

// Sets the amount of resources that a building has in stock at a certain time. Afterwards, it produces at its current rate.
void setStock(Player& player, Building& building, std::int64_t stock, DateTime time = DateTime::Now()) {
  // Dates HarvestedAt back by the time the stock would take to grow: 500 at 1,000 per hour is
  // 1,800 seconds before the given time. A yield of 0 changes nothing, which also avoids a
  // division by zero.
  if (const auto yield = yieldOf(building) ? perHour(player, building) : 0)
    building.HarvestedAt = time.AddSeconds(-3600.0 * double(stock) / yield);
}

// Collects a building's resources or soldiers and returns their number. If the player's storage is full, the rest stays in the
// building.
std::int64_t harvest(Player& player, Building& building, std::vector<CLS_AwardItem>& awards) {
  const auto troopType = fief::troopTypeOf(building), kind = troopType ? troopType : yieldOf(building);
  if (!kind) return 0;
  const auto stock = stockOf(player, building), taken = std::min(stock, player.room(*kind));
  // Returning before setStock keeps HarvestedAt, so the fraction of a unit that has grown so far
  // isn't lost.
  if (taken == 0) return 0;
  player.gain({.Type = *kind, .Count = taken});
  // Soldiers are subtracted, while resources need a new HarvestedAt: with 800 in stock and room
  // for 300, it is set so that 500 remain.
  if (troopType) building.Recruits -= std::int32_t(taken);
  else setStock(player, building, stock - taken);
  addAwards(awards, {{.Type = *kind, .Count = taken}});
  return taken;
}

// Starts an upgrade after all checks have passed. needsBuilder lifts just the limit on
// simultaneous upgrades; a building that is already growing is refused either way.
G2C_BuildingPlayer_Build begin(Player& player, Building& building, bool needsBuilder) {
  const auto& config = fief::configOf(building);
  if (!fief::canRise(config)) refuse(EProtocolResult::建筑升级已满级);
  if (player.base.Level < config.RoleLevel) refuse(EProtocolResult::封地建筑需求玩家等级不足);
  const auto growing = std::ranges::count_if(fief::buildingsOf(player), [](const Building& each) { return each.Growth.Running; });
  if (building.Growth.Running || (needsBuilder && growing >= player.privileges().WorkerNum))
    refuse(EProtocolResult::建筑升级队列已满);
  // Payment comes before the timer, so if pay refuses, the upgrade hasn't begun.
  player.pay(fief::costOf(player, config));
  building.Growth.begin(fief::secondsOf(player, config));
  return {.Building = fief::describe(player, building)};
}

// An upgrade needs a free builder. But if the header field Shuttle is "1", the client completes the upgrade with its next
// request, so no builder is needed.
RequestRule build() {
  // Makes the same handler in two variants. needsBuilder is captured by value because the handler
  // outlives this call.
  const auto rule = [](bool needsBuilder) {
    return answer([needsBuilder](Player& player, const C2G_BuildingPlayer_Build& request) {
      return begin(player, fief::buildingAt(player, request.Id), needsBuilder);
    });
  };
  // One rule serves the protocol id and picks the variant per request. The choice is made here
  // because the inner handlers get the player and the request, but not the header.
  return {C2G_BuildingPlayer_Build::ProtocolId,
          [usual = rule(true), quick = rule(false)](Client& client, std::span<const std::byte> body) {
            (decodeHeader(body).Shuttle == "1" ? quick : usual).give(client, body);
          }};
}

const Answers buildings{
    answer([](Player& player, const C2G_BuildingPlayer_List&) { return fief::all(player); }),

    answer([](Player& player, const C2G_BuildingPlayer_Harvest& request) {
      auto& building = fief::buildingAt(player, request.Id);
      G2C_BuildingPlayer_Harvest reply;
      // Here CountHarvest is the amount collected, whereas the answer to
      // C2G_BuildingPlayer_HarvestAll counts buildings. The building is described after the
      // harvest, so the reply shows what is left.
      reply.CountHarvest = std::int32_t(harvest(player, building, reply.ListAward));
      reply.Building = fief::describe(player, building);
      if (reply.CountHarvest > 0 && !fief::troopTypeOf(building)) did(player, Deed::ResourcesCollected);
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_HarvestAll&) {
      G2C_BuildingPlayer_HarvestAll reply;
      for (auto& building : fief::buildingsOf(player)) {
        // Buildings with soldiers aren't harvested here, but they are still described in the
        // reply.
        if (!fief::troopTypeOf(building) && harvest(player, building, reply.ListAward) > 0) ++reply.CountHarvest;
        reply.DictBuilding[building.Place] = fief::describe(player, building);
      }
      // The deed counts once per request, however many buildings gave something.
      if (reply.CountHarvest > 0) did(player, Deed::ResourcesCollected);
      return reply;
    }),

    build(),
};

const EverySecond growth{[](Player& player) {
  for (auto& building : fief::buildingsOf(player))
    if (fief::finishUpgradeIfDue(player, building))
      player.tell(G2C_BuildingPlayer_NotifyBuilt{.Building = fief::describe(player, building)});
}};

// Leaves StocksTold alone, so calling it directly doesn't delay the regular push.
void tellStocks(Player& player) {
  G2C_BuildingPlayer_PushInfoSimple push;
  for (const auto& building : fief::buildingsOf(player))
    push.DictBuilding[building.Place] = {building.Place, stockOf(player, building)};
  player.tell(push);
}

// Every five minutes, sends the player how much each building has in stock.
const EverySecond stocks{[](Player& player) {
  constexpr double pause = 300;
  // fief::all sets StocksTold too, so a full list postpones the next push by five minutes.
  if (DateTime::Now() < player.of<Fief>().StocksTold.AddSeconds(pause)) return;
  player.of<Fief>().StocksTold = DateTime::Now();
  tellStocks(player);
}};
const Crowd unchangedStocks("stocks", 1, [](Player& player, int) { tellStocks(player); });

}  // namespace

// Creates the buildings from the table on first use and afterwards returns the stored list. It's a
// reference: callers change the buildings in place.
std::vector<Building>& fief::buildingsOf(Player& player) {
  auto& all = player.of<Fief>().Buildings;
  if (!all.empty()) return all;
  for (const auto& place : table<ConfigBuildingPlayer>()) {
    const Building building{.Place = place.Id,
                            .Type = place.BuildingType,
                            .Level = place.LevelDefault,
                            .HarvestedAt = DateTime::Now().AddSeconds(-5 * 3600.0)};  // new players can collect at once
    // A place whose building has no table row is left out, so fief::buildingAt refuses its id.
    if (!row<ConfigBuilding>(idOf(building))) continue;
    all.push_back(building);
    if (building.Type == int(EBuildingType::仓库)) updateStorageLimits(player, building);
  }
  return all;
}

Building& fief::buildingAt(Player& player, std::int32_t place) {
  auto& all = buildingsOf(player);
  const auto at = std::ranges::find(all, place, &Building::Place);
  if (at == all.end()) refuse(EProtocolResult::ID错误);
  return *at;
}

// Returns 0 if there is no such building, which callers can test as "not built". If several have
// the type, the first in the list counts.
std::int32_t fief::levelOf(Player& player, EBuildingType type) {
  const auto& all = buildingsOf(player);
  const auto at = std::ranges::find(all, int(type), &Building::Type);
  return at == all.end() ? 0 : at->Level;
}

const ConfigBuilding& fief::configOf(const Building& building, int levelsAbove) {
  static const ConfigBuilding removed;  // if designers have removed the building, it does nothing
  const auto* config = row<ConfigBuilding>(idOf(building));
  if (!config) return removed;
  // The next level is read as the neighbouring row, so a type's levels must stand next to each
  // other in the table. canRise checks just the next id, so levelsAbove must be 0 or 1. At the
  // highest level, the current row is returned.
  return levelsAbove && canRise(*config) ? *(config + levelsAbove) : *config;
}

// The flag alone isn't enough: the row with the next id must exist too, since fief::configOf steps
// to it.
bool fief::canRise(const ConfigBuilding& level) { return level.CanUp && row<ConfigBuilding>(level.Id + 1); }

std::vector<CLS_AwardItem> fief::costOf(Player& player, const ConfigBuilding& level) {
  if (player.of<Cheats>().FreeFief) return {};
  return {{.Type = EAwardType::银两, .Count = level.CostGold},
          {.Type = EAwardType::粮草, .Count = level.CostFood},
          {.Type = EAwardType::木材, .Count = level.CostWood},
          {.Type = EAwardType::铁矿, .Count = level.CostIron}};
}

// The bonus shortens the time: 3,600 seconds with a share of 0.25 become 2,700.
std::int32_t fief::secondsOf(Player& player, const ConfigBuilding& level) {
  return std::int32_t(level.CostTime * (1 - shareOf(bonusesOf(player), Bonus::建造速度)));
}

bool fief::finishUpgradeIfDue(Player& player, Building& building) {
  if (!building.Growth.finishIfDue()) return false;
  // The stock at the moment of completion must be taken before the level changes, because stockOf
  // uses the current level's rate and capacity.
  const auto stock = stockOf(player, building, building.Growth.Done);
  ++building.Level;
  // Keeps that stock under the new rate: 500 in stock and now 2,000 per hour puts HarvestedAt 900
  // seconds before Done. Otherwise the time before the upgrade would count at the new rate. Time
  // since Done does count at it, even if the upgrade is noticed later.
  setStock(player, building, stock, building.Growth.Done);
  if (building.Type == int(EBuildingType::仓库)) updateStorageLimits(player, building);
  did(player, Deed::BuildingRaised);
  return true;
}

G2C_BuildingPlayer_List fief::all(Player& player) {
  G2C_BuildingPlayer_List list;
  for (const auto& building : buildingsOf(player)) list.DictBuilding[building.Place] = describe(player, building);
  player.of<Fief>().StocksTold = DateTime::Now();
  return list;
}

CLS_BuildingPlayerInfo fief::describe(Player& player, const Building& building) {
  // At the highest level, next is the same row as config, so the gains in capacity and yield come
  // out as 0.
  const auto &config = configOf(building), &next = configOf(building, 1);
  // Shows costs of 0 to match fief::costOf, which charges nothing under this cheat.
  const bool free = player.of<Cheats>().FreeFief;
  const auto research = building.Type == int(EBuildingType::计策府) ? sciences::underWay(player) : std::vector<CLS_ScienceInfo>{};
  return {
      .Id = building.Place,
      .BuildingType = building.Type,
      .Level = config.Level,
      .Capacity = config.Capacity,
      .Stock = stockOf(player, building),
      .CapacityNextLevelAdd = next.Capacity - config.Capacity,
      .IsInBuilding = building.Growth.Running,
      .BuildEndMs = building.Growth.left(),
      .TimeBuildStart = building.Growth.Begun,
      .YieldPerHour = perHour(player, building),
      .YieldPerHourNextLevelAdd = perHour(player, building, 1) - perHour(player, building),
      .CostTime = TimeSpan::FromSeconds(secondsOf(player, config)),
      .CostGold = free ? 0 : config.CostGold,
      .CostFood = free ? 0 : config.CostFood,
      .CostWood = free ? 0 : config.CostWood,
      .CostIron = free ? 0 : config.CostIron,
      .RecruitInfo = recruitsOf(building),
      .ScienceInfo = research.empty() ? CLS_ScienceInfo{} : research.front(),
  };
}
