#pragma once
// Last known data of the main city that the player has entered.
#include "features/buildings/CityManager.h"

inline constexpr std::int32_t innerCity = 1;  // wall camp that the government office maintains

inline const CLS_CityBuildingInfo* cityBuilding(EBuildingType type) {
  for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding)
    if (EBuildingType(building.BuildingType) == type) return &building;
  return nullptr;
}
