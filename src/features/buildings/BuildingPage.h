#pragma once
// Base class of the pages for buildings in the player's own city (the fief): title, tabs at the side, and the panel on the
// upgrade tab. Derived pages add the content of the other tabs.
#include "data/screen_state.h"
#include "features/buildings/Com_BuildInfoNew.h"
#include "features/buildings/Com_BuildTag.h"
#include "features/buildings/building_menu.h"

class BuildingPage : public UIRefreshed<BuildingPlace> {
protected:
  explicit BuildingPage(std::string_view upgradeTab = "levelup") : BuildingPage(upgradeTab, upgradeTab) {}
  BuildingPage(std::string_view upgradeTab, std::string_view firstTab) : upgradeTab_(upgradeTab), firstTab_(firstTab) {}

  void OnLoadedUIObj() override;
  void refresh(const BuildingPlace& place) override;
  // Returns the page's tabs. By default, ConfigBuilding::Interface determines them.
  virtual std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const;
  virtual std::string linkedTab(const UIDataManager::Link& link) { return link.part.empty() ? link.tab : link.part; }
  // Called when a tab is selected. Derived pages show the tab's content here and hide the rest.
  virtual void open(std::string_view tab) = 0;

  BuildingPlace place_;
  Ref<Com_BuildInfoNew> m_buildInfo;
  Ref<Com_BuildTag> mBuildTag;
  Tran Tran_Com{this, "Tran_Com"}, Tran_Tag{this, "Tran_Tag"}, Tran_Back{this, "Tran_Back"};

private:
  std::string upgradeTab_, firstTab_, tab_;
  const ConfigBuilding* shown_ = nullptr;  // building and level for which the tabs were last updated

  bool canOpenNow() const;
  void rememberTab(const std::string& tab);
  void showTabs();
};
