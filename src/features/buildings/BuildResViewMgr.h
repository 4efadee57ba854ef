#pragma once
// Describes a building's effects, now and at its next level, and the requirements of that level.
#include <optional>
#include <string>
#include <vector>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"

struct BuildResourcesInfo {
  std::string msName;                    // name as displayed
  std::string msNumber, msUpdateNumber;  // now, and at the next level. The second is empty at the highest level
};

struct BuildUpdateResInfo {
  std::string Icon, Name;  // `Name` is a text key
  std::int64_t NeedNumber = 0, NowNumber = 0;
  std::optional<EUseEffect> resource;  // resource that AddRes() can provide
  bool IsTime = false;                 // NeedNumber is in seconds

  bool met() const { return IsTime || NowNumber >= NeedNumber; }
};

struct ConfigBuilding;

namespace BuildResViewMgr {

std::vector<BuildResourcesInfo> GetResourcesData(const CLS_BuildingPlayerInfo& building);
std::vector<BuildResourcesInfo> GetCityResourcesData(const ConfigBuilding& level);  // effects of a building in the main city
std::vector<BuildUpdateResInfo> GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel);

std::int64_t GetStock(EUseEffect resource);  // number of silver, wood, iron or grain that the player has
BuildUpdateResInfo GetResourceNeed(EUseEffect resource, std::int64_t need, std::string icon, std::string name);
void AddRes(const BuildUpdateResInfo& need);  // opens a screen with items that give more of the missing resource

}  // namespace BuildResViewMgr
