#pragma once
// What a building does, now and at its next level, and what that level takes.
#include <optional>
#include <string>
#include <vector>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/economy/BuildingRecords.h"

struct BuildResourcesInfo {
  std::string msName;                    // as players read it
  std::string msNumber, msUpdateNumber;  // now, and at the next level: empty at the last
};

struct BuildUpdateResInfo {
  std::string Icon, Name;  // Name: a text key
  std::int64_t NeedNumber = 0, NowNumber = 0;
  std::optional<EUseEffect> resource;  // of the items that bring more of it
  bool IsTime = false;                 // NeedNumber is in seconds

  bool met() const { return IsTime || NowNumber >= NeedNumber; }
};

struct ConfigBuilding;

namespace BuildResViewMgr {

std::vector<BuildResourcesInfo> GetResourcesData(const CLS_BuildingPlayerInfo& building);
std::vector<BuildResourcesInfo> GetCityResourcesData(const ConfigBuilding& level);  // of the main city
std::vector<BuildUpdateResInfo> GetUpdateResInfo(const CLS_BuildingPlayerInfo& building, int needLevel);

std::int64_t GetStock(EUseEffect resource);  // the player's silver, wood, iron or grain
BuildUpdateResInfo GetResourceNeed(EUseEffect resource, std::int64_t need, std::string icon, std::string name);
void AddRes(const BuildUpdateResInfo& need);  // offers the items that bring more of a resource

}  // namespace BuildResViewMgr
