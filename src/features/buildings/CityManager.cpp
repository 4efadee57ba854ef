#include "features/buildings/CityManager.h"

#include "engine/log.h"

CityManager& MainManager::City() { return CityManager::Instance(); }

void CityManager::loadResources() { notBuilt("CityManager.loadResources"); }

void CityManager::EnterCityScene(CityType, Action) { notBuilt("CityManager.EnterCityScene"); }

void CityManager::OpenBuildInfo(BuildSystemType, EBuildingType, const std::string&, Action) {
  notBuilt("CityManager.OpenBuildInfo");
}
