#pragma once
// Finds a building of the clan's city in the data that the server last sent.
#include "features/buildings/CityManager.h"

inline constexpr std::int32_t innerCity = 1;  // id of the inner city in CLS_WallInfo::DictCampWall

inline const CLS_CityBuildingInfo* cityBuilding(EBuildingType type) {
  for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding)
    if (EBuildingType(building.BuildingType) == type) return &building;
  return nullptr;
}
