#pragma once
// Describes a building's effects at its current and its next level, and the requirements of the next level.
#include <optional>
#include <string>
#include <vector>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"

struct BuildResourcesInfo {
  std::string msName;                    // name as displayed
  std::string msNumber, msUpdateNumber;  // current value; value at the next level, or empty to hide it
};

struct BuildUpdateResInfo {
  std::string Icon, Name;  // `Name` is a text key
  std::int64_t NeedNumber = 0, NowNumber = 0;
  std::optional<EUseEffect> resource;  // the required resource; empty if a level or a time is required
  bool IsTime = false;                 // true: NeedNumber is a time in seconds

  bool met() const { return IsTime || NowNumber >= NeedNumber; }
};

struct ConfigBuilding;

namespace BuildResViewMgr {

std::vector<BuildResourcesInfo> GetResourcesData(const CLS_BuildingPlayerInfo& building);
std::vector<BuildResourcesInfo> GetCityResourcesData(const ConfigBuilding& level);  // effects of a building in a clan's city
std::vector<BuildUpdateResInfo> GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel);

std::int64_t GetStock(EUseEffect resource);  // how much silver, wood, iron or grain the player has
BuildUpdateResInfo GetResourceNeed(EUseEffect resource, std::int64_t need, std::string icon, std::string name);
void AddRes(const BuildUpdateResInfo& need);  // opens a list of items that give this resource

}  // namespace BuildResViewMgr
