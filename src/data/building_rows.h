#pragma once
// Finds design data about buildings. The functions return null, "" or 0 if there is no such building or level.
#include <cstdint>
#include <string>

#include "data/building_types.h"

struct ConfigBuilding;
struct ConfigScience;

namespace UIDataManager {

const ConfigBuilding* GetBuildingInfoByStateAndType(BuildSystemType state, EBuildingType type, int level);
// Searches the buildings of the fief, then those of clan cities.
const ConfigBuilding* GetBuildingInfoByType(EBuildingType type, int level);
const ConfigBuilding* GetBuildNextLevelData(BuildSystemType state, EBuildingType type, int level);
bool IsBuildCanUpdateLevel(BuildSystemType state, EBuildingType type, int level);

std::string GetBuildName(EBuildingType type);
std::string GetBuildIcon(BuildSystemType state, EBuildingType type);  // if `state` is Default, searches fief and clan cities
std::string GetIconNameByIdIndex(int place);                          // icon of the building with this ConfigBuildingPlayer::Id
std::int64_t GetBuildAllTime(BuildSystemType state, EBuildingType type, int level);  // seconds for the upgrade from `level`
int researchSeconds(const ConfigScience& level);  // research time in seconds, with the bonus of the player's academy

void ShowHarvestTip(EBuildingType type, int num);

}  // namespace UIDataManager
