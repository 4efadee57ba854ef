#pragma once
// The buildings of the fief, which is a player's own city.
#include "Player.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "protocol/economy/BuildingPlayer.h"
#include "work.h"

struct Building {
  std::int32_t Place{}, Type{}, Level{};
  DateTime HarvestedAt;
  Work Growth;

  // Only for barracks: training of soldiers. The soldiers stay in `Recruits` until the player collects them.
  Work Training;
  std::int32_t Recruits{};
};

namespace fief {

std::vector<Building>& buildingsOf(Player& player);
Building& buildingAt(Player& player, std::int32_t place);
std::int32_t levelOf(Player& player, EBuildingType type);
const ConfigBuilding& configOf(const Building& building, int levelsAbove = 0);
bool canRise(const ConfigBuilding& level);  // false if there is no higher level

// Cost and duration of a building's next upgrade. `level` is the row of its current level.
std::vector<CLS_AwardItem> costOf(Player& player, const ConfigBuilding& level);
std::int32_t secondsOf(Player& player, const ConfigBuilding& level);

// These functions return true if they have just finished the upgrade or the training.
bool finishUpgradeIfDue(Player& player, Building& building);
bool finishTrainingIfDue(Player& player, Building& barracks);

CLS_BuildingPlayerInfo describe(Player& player, const Building& building);
G2C_BuildingPlayer_List all(Player& player);
CLS_RecruitInfo recruitsOf(const Building& barracks);
std::optional<EAwardType> troopTypeOf(const Building& building);  // type of the soldiers that the building trains; empty: none

}  // namespace fief
