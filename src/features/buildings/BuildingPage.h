#pragma once
// What the pages of the fief's buildings have in common: the building's name above, its tabs at the side, and the panel on which
// it is raised. A page adds what its other tabs show.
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
  virtual std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const;  // those of the design data
  virtual std::string linkedTab(const UIDataManager::Link& link) { return link.part.empty() ? link.tab : link.part; }
  virtual void open(std::string_view tab) = 0;  // whatever isn't of this tab hides

  BuildingPlace place_;
  Ref<Com_BuildInfoNew> m_buildInfo;
  Ref<Com_BuildTag> mBuildTag;
  Tran Tran_Com{this, "Tran_Com"}, Tran_Tag{this, "Tran_Tag"}, Tran_Back{this, "Tran_Back"};

private:
  std::string upgradeTab_, firstTab_, tab_;
  const ConfigBuilding* shown_ = nullptr;  // whose tabs show

  bool opensAlready() const;
  void keep(const std::string& tab);
  void showTabs();
};
