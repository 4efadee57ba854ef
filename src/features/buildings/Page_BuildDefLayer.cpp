/*
 * Adds one of two panels to a general building page: upgrades for buildings of a clan's city, or
 * the stock of a warehouse. Both panels are created on first use and then kept, and are shown or
 * hidden as the building or tab changes. While the warehouse panel is visible, changes to the fief
 * or the lord redraw it.
 */
#include "features/buildings/Page_BuildDefLayer.h"

#include "data/UserDataManagerClient.h"
#include "data/city_resources.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "ui/Com_PropIcon.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

static const Screen<Page_BuildDefLayer> screen;

void Page_BuildDefLayer::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  listen<FiefChanged, LordChanged>([this] {
    if (mWarehouse && mWarehouse->mUIShowObj->activeSelf()) open("storage");
  });
}

void Page_BuildDefLayer::refresh(const BuildingPlace& place) {
  BuildingPage::refresh(place);
  const bool ofCity = place.system == BuildSystemType::City;
  if (ofCity && !cityPanel_) cityPanel_ = MainManager::UI().createUI<Com_BuildingUpgrades>(*this, Tran_Com.node());
  // An existing panel has to be hidden again if the page is refreshed for a fief building after a
  // city one.
  if (cityPanel_) cityPanel_->node().setActive(ofCity);
  if (ofCity) cityPanel_->SetBuildingData(place.type);
}

void Page_BuildDefLayer::open(std::string_view tab) {
  if (tab == "storage") {
    if (!mWarehouse) mWarehouse = MainManager::UI().createUI<Com_Warehouse_Reserves>(*this, Tran_Com.node());
    mWarehouse->ShowUI();
    mWarehouse->Refresh(*m_buildInfo->BuildInfo());
  } else if (mWarehouse) {
    mWarehouse->HideUI();
  }
}

// --- warehouse ----------------------------------------------------------------------------------------------------------

void Com_Warehouse_Reserves::Refresh(const ConfigBuilding& depot) {
  // Returns the hourly production of all buildings of one kind. For example, all buildings with the types 1202, 1212 and 1222 are
  // farms: only the third digit differs.
  const auto yieldOf = [](EBuildingType kind) {
    std::int64_t all = 0;
    // Compares everything but the tens digit: 1212 gives 12 and 2 like 1202, so it counts; 1302
    // gives 13 and doesn't.
    for (const auto& [place, building] : UserDataManagerClient::GetFiefBuildingData())
      if (building->BuildingType / 100 == int(kind) / 100 && building->BuildingType % 10 == int(kind) % 10)
        all += building->YieldPerHour;
    return all;
  };
  constexpr std::array shown{EAwardType::粮草, EAwardType::木材, EAwardType::铁矿};
  rows_.show(shown, [&](Com_Warehouse_Prop& row, const auto& entry) {
    // Each type in the list above must have an entry in cityResource, because the result is
    // dereferenced directly.
    const auto& resource = *cityResource(entry);
    const auto stock = resource.owned();
    // With 5000 in stock and a CapacitySafe of 3000, the last value is 2000. With 1000 in stock it
    // is -2000, which SetData shows as 0.
    row.SetData(resource.award, lord().*resource.capacity, yieldOf(resource.from), stock, stock - depot.CapacitySafe);
  });
}

void Com_Warehouse_Prop::SetData(EAwardType rType, std::int64_t rUpperLimit, std::int64_t rYield, std::int64_t stock,
                                 std::int64_t loots) {
  Txt_UpperLimit.show(rUpperLimit);
  Txt_Yield.show(rYield);
  Txt_Binding.show(stock);
  // Stock equal to the limit already counts as full and turns red.
  Txt_Binding->setColor(stock < rUpperLimit ? Color::white : TextColorManager::GetColorByIndex(textColor::red));
  Txt_loots.show(std::max<std::int64_t>(loots, 0));
  if (!icon_) icon_ = MainManager::UI().createUI<Com_PropIcon>(*this, Tran_IconPos.node());
  icon_->SetIcon(0, rType, Com_PropIcon::ClickType::None);
}
