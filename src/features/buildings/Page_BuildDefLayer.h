#pragma once
// Page for the buildings that don't have their own page, in the fief and in a clan's city. For the warehouse, the page also shows
// the stored resources.
#include "features/buildings/BuildingPage.h"
#include "features/buildings/Com_BuildingUpgrades.h"
#include "layouts/Com_Warehouse_Reserves.h"
#include "protocol/core/ItemRecords.h"

class Com_PropIcon;

class Com_Warehouse_Prop : public layout::Com_Warehouse_Prop<> {
public:
  void SetData(EAwardType rType, std::int64_t rUpperLimit, std::int64_t rYield, std::int64_t stock, std::int64_t loots);

private:
  Ref<Com_PropIcon> icon_;
};

class Com_Warehouse_Reserves : public layout::Com_Warehouse_Reserves<> {
public:
  void Refresh(const ConfigBuilding& depot);

private:
  RowTemplate<Com_Warehouse_Prop> prop{this, "Tran_Grid/Com_Warehouse_Prop"};
  Rows<Com_Warehouse_Prop> rows_{prop};
};

class Page_BuildDefLayer : public BuildingPage {
private:
  Ref<Com_Warehouse_Reserves> mWarehouse;
  Ref<Com_BuildingUpgrades> cityPanel_;  // upgrade panel for buildings of a clan's city

  void OnLoadedUIObj() override;
  void refresh(const BuildingPlace& place) override;
  void open(std::string_view tab) override;
};
