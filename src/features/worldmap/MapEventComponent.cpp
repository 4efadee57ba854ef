/*
 * Opens the collection screen when "BigMap_collection" is unlocked, and otherwise leaves the map
 * as it is.
 */
#include "features/worldmap/MapEventComponent.h"

#include "data/unlocks.h"
#include "ui/OpenUIManager.h"

void MapEventComponent::itemClick() {
  if (UIDataManager::IsUnlock("BigMap_collection", true)) MainManager::OpenUI().OpenCollection();
}
