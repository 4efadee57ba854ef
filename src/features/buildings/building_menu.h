#pragma once
// Data for the menu and the page of a building.
#include <string>
#include <vector>

#include "data/building_types.h"

struct BuildingPlace {  // data for BuildingPage::refresh()
  BuildSystemType system{};
  EBuildingType type{};
  int buildPosId = 0;
  std::string tab{};  // tab to open if neither a link nor the player has chosen another tab
};

std::vector<OptimizeBuildingStatus> actionsOf(const struct CLS_BuildingPlayerInfo& building);  // actions in the building's menu

struct BuildingMenu : BuildingPlace {
  std::vector<OptimizeBuildingStatus> actions;
  int showBtnType = 0;  // number of the action that is marked, because a task needs it; 1: the first action, 0: none
};
