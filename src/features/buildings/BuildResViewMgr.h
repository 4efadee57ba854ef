#pragma once
// What a building of the fief does, now and at its next level, and what that level takes.
#include <functional>
#include <string>
#include <vector>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"

struct BuildResourcesInfo {
  std::string msName;  // as players read it
  std::string msNumber, msUpdateNumber;  // now, and at the next level: empty at the last
};

struct BuildUpdateResInfo {
  std::string Icon, Name;  // Name: a text key
  std::int64_t NeedNumber = 0, NowNumber = 0;
  std::function<void()> mBreakCall;  // how to get more of it, or none
  bool IsTime = false;               // NeedNumber is in seconds

  bool met() const { return IsTime || NowNumber >= NeedNumber; }
};

struct ConfigBuilding;

namespace BuildResViewMgr {

std::vector<BuildResourcesInfo> GetResourcesData(const CLS_BuildingPlayerInfo& building);
std::vector<BuildResourcesInfo> GetCityResourcesData(const ConfigBuilding& level);  // of the main city
BuildUpdateResInfo GetResourceNeed(EUseEffect resource, std::int64_t need);  // silver, wood, iron or grain
std::vector<BuildUpdateResInfo> GetNeeds(std::string_view cost);  // as the design data writes it: resources and items
std::vector<BuildUpdateResInfo> GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel);

}  // namespace BuildResViewMgr
