#pragma once
// The tabs at the side of a building's page. A locked one tells what it needs.
#include "layouts/Com_BuildTag.h"
#include "ui/Rows.h"
#include "ui/SolBtnTag.h"

struct ConfigInterfaceFunction;

class Com_BuildTag : public layout::Com_BuildTag<> {
public:
  struct Tab {
    std::string name, title;                        // title: a text key
    const ConfigInterfaceFunction* lock = nullptr;  // says when it opens
    std::function<void()> ask;                      // a tap only asks the server: the page selects the tab with the answer
    std::string control = "Tog_" + name;            // what guides and scripts find
  };
  using Chosen = std::function<void(std::string_view tab)>;  // by its name

  // The functions below one id in ConfigInterfaceFunction. A tab's name is the last part of its id.
  static std::vector<Tab> GetFunctionVerticalById(const std::string& functionId);

  void SetTabs(std::vector<Tab> tabs, Chosen chosen, std::string_view defaultTab = "");
  void SetBuildLevel(int level) { mBuildLv = level; }
  bool BtnUnlock(const Tab& tab, bool showTips = false) const;
  void Select(std::string_view tab);  // the first open one in place of one that is locked, which tells why, or unknown

private:
  RowTemplate<SolBtnTag> Sol_BtnTag{this, "Tran_ScrollParent/Sol_BtnTag"};
  Rows<SolBtnTag> mSolBtnList{Sol_BtnTag};
  std::vector<Tab> tabs_;
  Chosen mCallBack;
  int mBuildLv = -1;

  void BtnOnClick(std::size_t tab);
};
