#pragma once
// The buildings, the revenue and the walls of the cities on the world map.
#include "World.h"
#include "data/building_types.h"
#include "protocol/core/MapRecords.h"

struct Clan;
struct ConfigBuilding;

namespace cities {

void checkEntry(Player& player, std::int32_t city);  // refuses the request if the player can't enter the city

const ConfigBuilding& buildingOf(World& world, std::int32_t city, EBuildingType type);  // table row for its current level

std::int64_t prosperityOf(World& world, std::int32_t city);

// The revenue of a week goes to the clan that holds the city on Sunday. If a clan loses its city earlier, it keeps a share of the
// revenue so far, and the conqueror gets the rest.
struct Revenue {
  std::int64_t perDay{};
  std::int64_t soFar{};  // this week's revenue, including that of the day itself
  std::int64_t kept{};   // share of `soFar` that the clan keeps if it loses the city
};
Revenue revenueOf(World& world, std::int32_t city, DateTime day = DateTime::Now());
void plunder(World& world, std::int32_t city, Clan& loser, Clan* conqueror, DateTime time);
void announceConquest(World& world, std::int32_t city, const Clan& by);  // also updates the city on all players' maps

// --- the walls; each of the five camps (ConfigGuard) has one
CLS_CountInfo wallOf(World& world, std::int32_t city, std::int32_t camp);
// Repairs the wall if `damage` is negative. Tells all players the wall's new HP.
void damageWall(World& world, std::int32_t city, std::int32_t camp, std::int64_t damage);
void rebuildWalls(World& world, std::int32_t city);

}  // namespace cities
