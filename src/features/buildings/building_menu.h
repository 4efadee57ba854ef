#pragma once
// What a touched building gives to its menu, and to the page that opens from there.
#include <string>
#include <vector>

#include "data/building_types.h"

struct BuildingPlace {  // every building's page is refreshed with it
  BuildSystemType system{};
  EBuildingType type{};
  int buildPosId = 0;
  std::string tab{};  // where no link names one
};

std::vector<OptimizeBuildingStatus> actionsOf(const struct CLS_BuildingPlayerInfo& building);  // as it stands now

struct BuildingMenu : BuildingPlace {
  std::vector<OptimizeBuildingStatus> actions;
  int showBtnType = 0;  // the action that a guide or a task points at, from 1 on
};
