#pragma once
// Tabs at the side of a building's page. A tap on a locked tab shows what unlocks it.
#include "layouts/Com_BuildTag.h"
#include "ui/Rows.h"
#include "ui/SolBtnTag.h"

struct ConfigInterfaceFunction;

class Com_BuildTag : public layout::Com_BuildTag<> {
public:
  struct Tab {
    std::string name, title;                        // `title` is a text key
    const ConfigInterfaceFunction* lock = nullptr;  // row with the required level; null: the tab is never locked
    std::function<void()> ask;            // if set, a tap only sends a request. The page selects the tab when the answer arrives
    std::string control = "Tog_" + name;  // name of the tab's control; scripts and the guide for new players can use it
  };
  using Chosen = std::function<void(std::string_view tab)>;  // called with the name of the selected tab

  // Returns the tabs of a building's page. `functionId` is ConfigBuilding::Interface. For example, "FieldBuild_depot" has the
  // tabs "levelup" and "storage".
  static std::vector<Tab> GetFunctionVerticalById(const std::string& functionId);

  void SetTabs(std::vector<Tab> tabs, Chosen chosen, std::string_view defaultTab = "");
  void SetBuildLevel(int level) { mBuildLv = level; }
  bool BtnUnlock(const Tab& tab, bool showTips = false) const;
  // Selects a tab. If the tab is locked or unknown, selects the first unlocked tab instead. For a locked tab, also shows the
  // required level.
  void Select(std::string_view tab);

private:
  RowTemplate<SolBtnTag> Sol_BtnTag{this, "Tran_ScrollParent/Sol_BtnTag"};
  Rows<SolBtnTag> mSolBtnList{Sol_BtnTag};
  std::vector<Tab> tabs_;
  Chosen mCallBack;
  int mBuildLv = -1;

  void BtnOnClick(std::size_t tab);
};
