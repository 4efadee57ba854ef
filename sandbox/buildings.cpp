// The fief: buildings yield by the hour until they are full, and grow while the player waits.
#include "data/tables/buildings.h"

#include <algorithm>

#include "answers.h"
#include "data/building_types.h"
#include "data/tables/lord.h"
#include "protocol/economy/BuildingPlayer.h"
#include "tables.h"

namespace {

struct Building {
  std::int32_t Place{}, Type{}, Level{};
  DateTime HarvestedAt;
  bool Growing{};
  DateTime GrownAt;
};

struct Fief {
  std::vector<Building> Buildings;
};

std::int32_t idOf(const Building& building) { return 21'000'000 + building.Type * 100 + building.Level; }

const ConfigBuilding& configOf(const Building& building, int levelsAbove = 0) {
  const auto* config = row<ConfigBuilding>(idOf(building));
  if (!config) refuse(EProtocolResult::配置ID错误);
  return levelsAbove && config->CanUp ? *(config + levelsAbove) : *config;
}

void storeWhatTheDepotHolds(Player& player, const Building& depot) {
  const auto& config = configOf(depot);
  player.base.CapacityWood = config.CapacityWood;
  player.base.CapacityIron = config.CapacityIron;
  player.base.CapacityFood = config.CapacityFood;
}

std::vector<Building>& buildingsOf(Player& player) {
  auto& all = player.of<Fief>().Buildings;
  if (!all.empty()) return all;
  for (const auto& place : table<ConfigBuildingPlayer>()) {
    const Building building{.Place = place.Id, .Type = place.BuildingType, .Level = place.LevelDefault};
    if (!row<ConfigBuilding>(idOf(building))) continue;  // nothing to be built there
    all.push_back(building);
    if (building.Type == int(EBuildingType::仓库)) storeWhatTheDepotHolds(player, building);
  }
  return all;
}

Building& buildingAt(Player& player, std::int32_t place) {
  auto& all = buildingsOf(player);
  const auto at = std::ranges::find(all, place, &Building::Place);
  if (at == all.end()) refuse(EProtocolResult::ID错误);
  return *at;
}

std::int64_t stockOf(const Building& building) {
  const auto& config = configOf(building);
  const double hours = (DateTime::Now() - building.HarvestedAt).TotalHours();
  return std::min<std::int64_t>(config.Capacity, std::int64_t(config.Yield * hours));
}

CLS_BuildingPlayerInfo tell(const Building& building) {
  const auto &config = configOf(building), &next = configOf(building, 1);
  return {
      .Id = building.Place,
      .BuildingType = building.Type,
      .Level = building.Level,
      .Capacity = config.Capacity,
      .Stock = stockOf(building),
      .CapacityNextLevelAdd = next.Capacity - config.Capacity,
      .IsInBuilding = building.Growing,
      .BuildEndMs = building.Growing ? std::int64_t((building.GrownAt - DateTime::Now()).TotalMilliseconds()) : 0,
      .TimeBuildStart = building.GrownAt.AddSeconds(-config.CostTime),
      .YieldPerHour = config.Yield,
      .YieldPerHourNextLevelAdd = next.Yield - config.Yield,
      .CostTime = TimeSpan::FromSeconds(config.CostTime),
      .CostGold = config.CostGold,
      .CostFood = config.CostFood,
      .CostWood = config.CostWood,
      .CostIron = config.CostIron,
      .RecruitInfo = {.Id = building.Place},
  };
}

// What the resource buildings yield. None for the barracks, whose yield is soldiers.
std::optional<EAwardType> yieldOf(const Building& building) {
  if (building.Type / 100 != 12) return {};
  switch (building.Type % 10) {
    case 1: return EAwardType::银两;
    case 2: return EAwardType::粮草;
    case 3: return EAwardType::木材;
    default: return EAwardType::铁矿;
  }
}

// What doesn't fit stays in the building.
std::int64_t harvest(Player& player, Building& building, std::vector<CLS_AwardItem>& awards) {
  const auto kind = yieldOf(building);
  if (!kind) return 0;
  const auto stock = stockOf(building), taken = std::min(stock, player.room(*kind));
  if (taken == 0) return 0;
  player.gain({.Type = *kind, .Count = taken});
  building.HarvestedAt = DateTime::Now().AddSeconds(-3600.0 * double(stock - taken) / configOf(building).Yield);
  const auto same = std::ranges::find(awards, *kind, &CLS_AwardItem::Type);
  if (same != awards.end()) same->Count += taken;
  else awards.push_back({.Type = *kind, .Count = taken});
  return taken;
}

const Answers buildings{
    answer([](Player& player, const C2G_BuildingPlayer_List&) {
      G2C_BuildingPlayer_List reply;
      for (const auto& building : buildingsOf(player)) reply.DictBuilding[building.Place] = tell(building);
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_Harvest& request) {
      auto& building = buildingAt(player, request.Id);
      G2C_BuildingPlayer_Harvest reply;
      reply.CountHarvest = std::int32_t(harvest(player, building, reply.ListAward));
      reply.Building = tell(building);
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_HarvestAll&) {
      G2C_BuildingPlayer_HarvestAll reply;
      for (auto& building : buildingsOf(player)) {
        if (harvest(player, building, reply.ListAward) > 0) ++reply.CountHarvest;
        reply.DictBuilding[building.Place] = tell(building);
      }
      return reply;
    }),

    answer([](Player& player, const C2G_BuildingPlayer_Build& request) {
      auto& building = buildingAt(player, request.Id);
      const auto& config = configOf(building);
      if (building.Growing || !config.CanUp) refuse(EProtocolResult::失败);
      if (player.base.Level < config.RoleLevel) refuse(EProtocolResult::封地建筑需求玩家等级不足);
      player.pay({{.Type = EAwardType::银两, .Count = config.CostGold},
                  {.Type = EAwardType::粮草, .Count = config.CostFood},
                  {.Type = EAwardType::木材, .Count = config.CostWood},
                  {.Type = EAwardType::铁矿, .Count = config.CostIron}});
      building.Growing = true;
      building.GrownAt = DateTime::Now().AddSeconds(config.CostTime);
      return G2C_BuildingPlayer_Build{.Building = tell(building)};
    }),

    // For nothing, as long as little enough is left.
    answer([](Player& player, const C2G_BuildingPlayer_SpeedupComplete& request) {
      auto& building = buildingAt(player, request.Id);
      const auto* vip = row<ConfigVipPrivilege>(player.base.VipLevel);
      if (!building.Growing || !vip || (building.GrownAt - DateTime::Now()).TotalMilliseconds() > vip->FreeBiuld) refuse(EProtocolResult::失败);
      building.GrownAt = DateTime::Now();
      return G2C_BuildingPlayer_SpeedupComplete{.Building = tell(building)};
    }),
};

const EverySecond growth{[](Player& player) {
  for (auto& building : buildingsOf(player)) {
    if (!building.Growing || building.GrownAt > DateTime::Now()) continue;
    building.Growing = false;
    ++building.Level;
    if (building.Type == int(EBuildingType::仓库)) storeWhatTheDepotHolds(player, building);
    player.tell(G2C_BuildingPlayer_NotifyBuilt{.Building = tell(building)});
  }
}};

}  // namespace
