#pragma once
// What the pages of the main city's buildings have in common: the building's name above, tabs at the side, and the panel on which it is
// raised. A page names its other tabs, and shows what belongs to them.
#include "features/buildings/Com_BuildTag.h"
#include "features/buildings/Com_BuildingUpgrades.h"

class CityBuildingPage : public UIBase {
protected:
  explicit CityBuildingPage(EBuildingType type, std::vector<Com_BuildTag::Tab> tabs = {});
  void OnLoadedUIObj() override;
  virtual void open(std::string_view) {}  // whatever isn't of this tab hides

  const CLS_CityBuildingInfo* building() const;  // as the server told it last
  const ConfigBuilding* level() const;           // its row

private:
  Tran Tran_info{this, "Tran_info"}, Tran_Tag{this, "Tran_Tag"}, Tran_UIHead{this, "Tran_UIHead"};

  EBuildingType type_;
  std::vector<Com_BuildTag::Tab> tabs_;
};
