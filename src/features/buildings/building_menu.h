#pragma once
// What a touched building gives to its menu, and to the page that opens from there.
#include <string>
#include <vector>

#include "data/UserDataManager.h"
#include "data/building_types.h"

struct BuildingPlace {  // every building's page is refreshed with it
  BuildSystemType system{};
  EBuildingType type{};
  std::string buildPosId;
};

struct BuildingMenu : BuildingPlace {
  std::vector<OptimizeBuildingStatus> actions;
  int showBtnType = 0;  // the action that a guide or a task points at, from 1 on
};

namespace UIDataManager {

inline Building CurOptimizeBuildingInfo;  // whose menu was opened last: speeding up is about it

}  // namespace UIDataManager
