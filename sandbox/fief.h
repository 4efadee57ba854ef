#pragma once
// The buildings of a player's fief.
#include "Player.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "protocol/economy/BuildingPlayer.h"
#include "work.h"

struct Building {
  std::int32_t Place{}, Type{}, Level{};
  DateTime HarvestedAt;
  Work Growth;

  // Only for barracks: soldiers in training, or waiting to be collected.
  Work Training;
  std::int32_t Recruits{};
};

namespace fief {

std::vector<Building>& buildingsOf(Player& player);
Building& buildingAt(Player& player, std::int32_t place);
std::int32_t levelOf(Player& player, EBuildingType type);
const ConfigBuilding& configOf(const Building& building, int levelsAbove = 0);
std::vector<CLS_AwardItem> costOf(Player& player, const ConfigBuilding& level);  // cost of the next level
std::int32_t secondsOf(Player& player, const ConfigBuilding& level);             // time to build the next level

// These functions complete an upgrade or a training if its time is over, and then return true.
bool grows(Player& player, Building& building);
bool trains(Player& player, Building& barracks);

CLS_BuildingPlayerInfo tell(Player& player, const Building& building);
G2C_BuildingPlayer_List all(Player& player);
CLS_RecruitInfo recruitsOf(const Building& barracks);
std::optional<EAwardType> armOf(const Building& building);  // empty if the building trains no soldiers

}  // namespace fief
