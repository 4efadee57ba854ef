/*
 * Builds the page of a clan city's building once its UI has loaded. The base class shows the
 * upgrade panel only on the tab "info", then passes every selection to the derived page's `open`.
 */
#include "features/buildings/CityBuildingPage.h"

#include "data/building_rows.h"
#include "features/buildings/city_buildings.h"
#include "features/worldmap/WorldMapManager.h"
#include "ui/UIManager.h"

void CityBuildingPage::OnLoadedUIObj() {
  auto& manager = MainManager::UI();
  ShowTitle(*Tran_UIHead, title_);
  manager.createUI<Com_BuildingUpgrades>(*this, Tran_info.node()).SetBuildingData(type_);
  mBuildTag = manager.createUI<Com_BuildTag>(*this, Tran_Tag.node());
  mBuildTag->SetTabs(tabs_, [this](std::string_view tab) {
    Tran_info.setActive(tab == "info");
    open(tab);
  });
}

int CityBuildingPage::city() { return WorldMapManager::Instance().CurClickid; }

const ConfigBuilding* CityBuildingPage::level() const {
  // Null until the building is known, so callers must check the result.
  const auto* known = cityBuilding(type_);
  return known ? UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::City, type_, known->Level) : nullptr;
}
