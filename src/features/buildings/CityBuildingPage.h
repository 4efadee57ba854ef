#pragma once
// What the pages of the main city's buildings have in common: a title, tabs at the side, and on the tab "info" the panel on which
// the building is raised. A page shows what belongs to its other tabs.
#include "features/buildings/Com_BuildTag.h"
#include "features/buildings/Com_BuildingUpgrades.h"

class CityBuildingPage : public UIBase {
protected:
  CityBuildingPage(EBuildingType type, const char* title, std::vector<Com_BuildTag::Tab> tabs = {{"info", "LangIns_0225_22"}})
      : type_(type), title_(title), tabs_(std::move(tabs)) {}

  void OnLoadedUIObj() override;
  virtual void open(std::string_view) {}  // whatever isn't of this tab hides

  static int city();                    // that requests name
  const ConfigBuilding* level() const;  // the building's row, as the server told of it last

  Ref<Com_BuildTag> mBuildTag;

private:
  Tran Tran_info{this, "Tran_info"}, Tran_Tag{this, "Tran_Tag"}, Tran_UIHead{this, "Tran_UIHead"};
  EBuildingType type_;
  const char* title_;
  std::vector<Com_BuildTag::Tab> tabs_;
};
