#pragma once
// The academy. Beside its upgrade: three trees of sciences, one of which the player looks into at a time.
#include "engine/ordered_map.h"
#include "features/buildings/BuildingPage.h"
#include "features/buildings/Com_ScienceInfo.h"
#include "features/buildings/ScienceDetail.h"

class Page_Science : public BuildingPage {
protected:
  void OnLoadedUIObj() override;
  void refresh(const BuildingPlace& place) override;

private:
  Tran Tran_Science{this, "Tran_Science"};
  Tran Tran_choose{this, "Tran_Science/Tran_choose"};
  struct Tree {
    Image picture;
    Tran running;  // something of it is being researched
    const char* title;
  };
  Tree trees_[3]{{{this, "Tran_Science/Tran_choose/Img_junshi"}, {this, "Tran_Science/Tran_choose/Img_junshi/Tran_running"}, "LangIns_247"},
                 {{this, "Tran_Science/Tran_choose/Img_junshigaoji"}, {this, "Tran_Science/Tran_choose/Img_junshigaoji/Tran_running"}, "LangIns_248"},
                 {{this, "Tran_Science/Tran_choose/Img_fazhan"}, {this, "Tran_Science/Tran_choose/Img_fazhan/Tran_running"}, "LangIns_249"}};

  Tran Tran_Tree{this, "Tran_Science/Tran_Tree"};
  Text Txt_Tree{this, "Tran_Science/Tran_Tree/Txt_Tree"};
  Button Btn_back{this, "Tran_Science/Tran_Tree/Btn_back"};
  ScrollRect Tran_ScienceScroll{this, "Tran_Science/Tran_Tree/Tran_ScienceScroll"};
  Tran Tran_Component{this, "Tran_Science/Tran_Tree/Tran_ScienceScroll/Tran_Component"};
  Control<ScienceDetail> detail_{this, "Tran_ScienceInfo"};

  int wanted_ = 0;   // the tree that a link leads to, from 1 on
  int CurType = 0;   // on show; 0: the choice
  OrderedMap<int, Ref<Com_ScienceInfo>> ScienceComData;  // by science

  void open(std::string_view tab) override;
  void openTree(int tree);
  void RefrshScroll();
  void refreshSciences();
};
