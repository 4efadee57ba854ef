#pragma once
// The thirteen states, and the maps of the chosen one.
#include "ui/Rows.h"

struct ConfigArmyMap;

class SolExileArmy : public UIBase {
public:
  void InitData(const ConfigArmyMap& map);
  const ConfigArmyMap* mCfg = nullptr;

private:
  Image Img_Self{this, "Img_Self"};
  Text Txt_Name{this, "Txt_Name"};
};

class Page_ExileArmyMap : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"}, Tran_MapNameAry{this, "BigMap/Tran_MapNameAry"}, Tran_right{this, "Tran_right"};
  Text Txt_nametype{this, "Tran_right/nametypeBG/Txt_nametype"};
  RowTemplate<SolExileArmy> Sol_ExileArmy{this, "Tran_right/Scrr_List/Tran_SrollParent/Sol_ExileArmy"};
  Rows<SolExileArmy> mExileArmyMap{Sol_ExileArmy};
  Button Btn_Collect{this, "bottomBG/Btn_Collect"};

  std::vector<Ref<Node>> mStateItem;  // from state 1 on

  void choose(int stateId);
};
