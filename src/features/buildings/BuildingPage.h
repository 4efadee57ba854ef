#pragma once
// Base class of the pages for the fief's buildings: title, tabs at the side, and the upgrade panel. Derived pages add the content
// of the other tabs.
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
  // Returns the page's tabs. By default, they come from the design table.
  virtual std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const;
  virtual std::string linkedTab(const UIDataManager::Link& link) { return link.part.empty() ? link.tab : link.part; }
  virtual void open(std::string_view tab) = 0;  // shows the content of this tab and hides the rest

  BuildingPlace place_;
  Ref<Com_BuildInfoNew> m_buildInfo;
  Ref<Com_BuildTag> mBuildTag;
  Tran Tran_Com{this, "Tran_Com"}, Tran_Tag{this, "Tran_Tag"}, Tran_Back{this, "Tran_Back"};

private:
  std::string upgradeTab_, firstTab_, tab_;
  const ConfigBuilding* shown_ = nullptr;  // table row of the building level for which tabs are shown

  bool canOpenNow() const;
  void rememberTab(const std::string& tab);
  void showTabs();
};
