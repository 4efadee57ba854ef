#include "features/tasks/task_jump.h"

#include "data/tables/buildings.h"
#include "data/task_lists.h"
#include "features/buildings/CityManager.h"
#include "features/guide/GuideManager.h"

void UIDataManager::SkipToBuilding() {
  const auto building = takeSkippedBuilding();
  if (!building) return;
  // While the guide for new players is running, marks no button, because the guide marks one itself.
  const int button = GuideManager::Instance().GuideIsEnd() ? building->button : 0;
  if (const auto* place = ConfigUtil::mConfigBuildingPlayerData[building->place])
    MainManager::City().OpenBuildingJudgment(BuildSystemType::Fief, EBuildingType(place->BuildingType), place->Id, button);
}
