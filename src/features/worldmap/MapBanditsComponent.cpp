/*
 * A tap stores this army as the current one, then opens the page about it.
 */
#include "features/worldmap/MapBanditsComponent.h"

#include "stores/MapEventData.h"
#include "ui/UIManager.h"

void MapBanditsComponent::itemClick() {
  MapEventData::Instance().mCurbanditsData = mBanditsData;
  MainManager::UI().open("Page_BanditsInfo");
}
