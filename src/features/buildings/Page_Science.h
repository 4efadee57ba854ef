#pragma once
// The academy. Beside its upgrade: three trees of sciences, one of which the player looks into at a time.
#include "engine/ordered_map.h"
#include "features/buildings/BuildingPage.h"
#include "features/buildings/Com_ScienceInfo.h"
#include "features/buildings/ScienceDetail.h"
#include "layouts/Page_Science.h"

class Page_Science : public layout::Page_Science<BuildingPage> {
protected:
  void OnLoadedUIObj() override;
  std::string linkedTab(const UIDataManager::Link& link) override;  // links name a tree in place of a tab

private:
  struct Tree {
    Tree(UIBase* page, const std::string& path, const char* name)
        : picture(page, path), running(page, path + "/Tran_running", "eff_ui_jicefu_fj"), title(name) {}

    Image picture;
    EffectSpot running;  // something of it is being researched
    const char* title;
  };

  EffectSpot Img_shu{this, "Tran_Science/Tran_choose/Img_shu", "eff_ui_jicefu_shu"};
  Tree trees_[3]{{this, "Tran_Science/Tran_choose/Img_junshi", "LangIns_247"},
                 {this, "Tran_Science/Tran_choose/Img_junshigaoji", "LangIns_248"},
                 {this, "Tran_Science/Tran_choose/Img_fazhan", "LangIns_249"}};
  Widget<ScienceDetail> detail_{this, "Tran_ScienceInfo"};

  int wanted_ = 0;                                       // the tree that a link leads to, or that he had left, from 1 on
  int CurType = 0;                                       // on show; 0: none
  OrderedMap<int, Ref<Com_ScienceInfo>> ScienceComData;  // by science

  std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const override;
  void open(std::string_view tab) override;
  void ClickBack();
  void openTree(int tree);  // 0: the choice of them
  void RefrshScroll();
  void refreshSciences();
};
