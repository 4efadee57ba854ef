#pragma once
// What the design data says of buildings. Answers are none where there is no such building or level.
#include <cstdint>
#include <string>

#include "data/building_types.h"

struct ConfigBuilding;
struct ConfigScience;

namespace UIDataManager {

const ConfigBuilding* GetBuildingInfoByStateAndType(BuildSystemType state, EBuildingType type, int level);
const ConfigBuilding* GetBuildingInfoByType(EBuildingType type, int level);  // of the fief, else of a clan's city
const ConfigBuilding* GetBuildNextLevelData(BuildSystemType state, EBuildingType type, int level);
bool IsBuildCanUpdateLevel(BuildSystemType state, EBuildingType type, int level);

std::string GetBuildName(EBuildingType type);
std::string GetBuildIcon(BuildSystemType state, EBuildingType type);                 // Default: wherever it stands
std::string GetIconNameByIdIndex(int place);                                         // of the fief
std::int64_t GetBuildAllTime(BuildSystemType state, EBuildingType type, int level);  // seconds, with the player's buffs
int researchSeconds(const ConfigScience& level);                                     // in the player's academy

void ShowHarvestTip(EBuildingType type, int num);  // so much of what it yields was collected

}  // namespace UIDataManager
