#include "features/buildings/CityBuildingPage.h"

#include "data/UIDataManager.h"
#include "features/buildings/CityManager.h"
#include "ui/UIManager.h"

CityBuildingPage::CityBuildingPage(EBuildingType type, std::vector<Com_BuildTag::Tab> tabs) : type_(type), tabs_(std::move(tabs)) {
  tabs_.insert(tabs_.begin(), {"info", "CityBuilding_Info"});
}

void CityBuildingPage::OnLoadedUIObj() {
  auto& manager = MainManager::UI();
  ShowTitle(*this, *Tran_UIHead, UIDataManager::GetBuildName(type_));
  manager.createUI<Com_BuildingUpgrades>("Com_BuildingUpgrades", *this, &Tran_info.node()).SetBuildingData(type_);
  manager.createUI<Com_BuildTag>("Com_BuildTag", *this, &Tran_Tag.node()).SetTabs(tabs_, [this](std::string_view tab) {
    Tran_info.setActive(tab == "info");
    open(tab);
  });
}

const CLS_CityBuildingInfo* CityBuildingPage::building() const {
  for (const auto& [place, building] : MainManager::City().mCurCity.DictBuilding)
    if (EBuildingType(building.BuildingType) == type_) return &building;
  return nullptr;
}

const ConfigBuilding* CityBuildingPage::level() const {
  const auto* known = building();
  return known ? UIDataManager::GetBuildingInfoByStateAndType(BuildSystemType::City, type_, known->Level) : nullptr;
}
