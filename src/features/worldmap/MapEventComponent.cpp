#include "features/worldmap/MapEventComponent.h"

#include "data/unlocks.h"
#include "engine/script/hook.h"
#include "ui/OpenUIManager.h"

void MapEventComponent::itemClick() {
  HOTFIX(this);
  if (UIDataManager::IsUnlock("BigMap_collection", true)) MainManager::OpenUI().OpenCollection();
}
