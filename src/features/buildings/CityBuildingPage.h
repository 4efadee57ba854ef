#pragma once
// Base class of the pages for the buildings of a clan's city: title, tabs at the side, and the upgrade panel on the tab "info".
// Derived pages add the content of the other tabs.
#include "features/buildings/Com_BuildTag.h"
#include "features/buildings/Com_BuildingUpgrades.h"

class CityBuildingPage : public UIBase {
protected:
  CityBuildingPage(EBuildingType type, const char* title, std::vector<Com_BuildTag::Tab> tabs = {{"info", "LangIns_0225_22"}})
      : type_(type), title_(title), tabs_(std::move(tabs)) {}

  void OnLoadedUIObj() override;
  // Called when a tab is selected. Derived pages show the tab's content here and hide the rest.
  virtual void open(std::string_view) {}

  static int city();                    // id of the city that the player has entered
  const ConfigBuilding* level() const;  // table row for the building's last known level; null if unknown

  Ref<Com_BuildTag> mBuildTag;

private:
  Tran Tran_info{this, "Tran_info"}, Tran_Tag{this, "Tran_Tag"}, Tran_UIHead{this, "Tran_UIHead"};
  EBuildingType type_;
  const char* title_;
  std::vector<Com_BuildTag::Tab> tabs_;
};
