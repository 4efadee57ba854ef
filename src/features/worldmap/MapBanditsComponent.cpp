#include "features/worldmap/MapBanditsComponent.h"

#include "engine/script/hook.h"
#include "features/worldmap/MapEventData.h"
#include "ui/UIManager.h"

void MapBanditsComponent::itemClick() {
  HOTFIX(this);
  MapEventData::Instance().mCurbanditsData = mBanditsData;
  MainManager::UI().OpenUI("Page_BanditsInfo", EUIOderType::SupUI);
}
