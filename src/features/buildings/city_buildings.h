#pragma once
// The main city that the player is in, as the server told of it last.
#include "features/buildings/CityManager.h"

inline constexpr std::int32_t innerCity = 1;  // among the camps of its walls: the government office keeps this one up

inline const CLS_CityBuildingInfo* cityBuilding(EBuildingType type) {
  for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding)
    if (EBuildingType(building.BuildingType) == type) return &building;
  return nullptr;
}
