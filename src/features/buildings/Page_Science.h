#pragma once
// Page for the academy: its upgrade, and three trees of sciences that the player can research. One tree is open at a time.
#include "engine/ordered_map.h"
#include "features/buildings/BuildingPage.h"
#include "features/buildings/Com_ScienceInfo.h"
#include "features/buildings/ScienceDetail.h"
#include "layouts/Page_Science.h"

class Page_Science : public layout::Page_Science<BuildingPage> {
protected:
  void OnLoadedUIObj() override;
  std::string linkedTab(const UIDataManager::Link& link) override;  // a link can name a tree of sciences instead of a tab

private:
  struct Tree {
    Tree(UIBase* page, const std::string& path, const char* name)
        : picture(page, path), running(page, path + "/Tran_running", "eff_ui_jicefu_fj"), title(name) {}

    Image picture;
    EffectSpot running;  // plays while a science of this tree is being researched
    const char* title;
  };

  EffectSpot Img_shu{this, "Tran_Science/Tran_choose/Img_shu", "eff_ui_jicefu_shu"};
  Tree trees_[3]{{this, "Tran_Science/Tran_choose/Img_junshi", "LangIns_247"},
                 {this, "Tran_Science/Tran_choose/Img_junshigaoji", "LangIns_248"},
                 {this, "Tran_Science/Tran_choose/Img_fazhan", "LangIns_249"}};
  Widget<ScienceDetail> detail_{this, "Tran_ScienceInfo"};

  int wanted_ = 0;                                       // tree to open when the server has sent the list of sciences; 0: none
  int CurType = 0;                                       // the open tree of sciences (1 to 3); 0: none is open
  OrderedMap<int, Ref<Com_ScienceInfo>> ScienceComData;  // key: science type

  std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const override;
  void open(std::string_view tab) override;
  void ClickBack();
  void openTree(int tree);  // 0 shows all trees, so that the player can choose one
  void RefrshScroll();
  void refreshSciences();
};
