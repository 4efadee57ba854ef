#pragma once
// The buttons over a touched building of the fief: what can be done there.
#include "features/buildings/building_menu.h"
#include "ui/Rows.h"

class SolOpnOfBuildingCnAndAnFunBtn : public UIBase {
public:
  void SetData(OptimizeBuildingStatus action, bool pointedAt);

private:
  Image Img_BtnIcon{this, "Img_BtnIcon"};
  Text Txt_Btnname{this, "Txt_Btnname"};
  Image Img_effectpos{this, "Img_effectpos"};
};

class Com_OpnOfBuildingCnAndAnFun : public UIBase {
public:
  void SetData(const BuildingMenu& menu);

protected:
  void onLateUpdate() override;

private:
  Tran Tran_BtnArea{this, "Tran_BtnArea"};
  RowTemplate<SolOpnOfBuildingCnAndAnFunBtn> Sol_OpnOfBuildingCnAndAnFunBtn{this, "Tran_BtnArea/Sol_OpnOfBuildingCnAndAnFunBtn"};
  Rows<SolOpnOfBuildingCnAndAnFunBtn> BtnList{Sol_OpnOfBuildingCnAndAnFunBtn};

  BuildingMenu menu_;
  Ref<Node> anchor_;  // over the building

  void press(OptimizeBuildingStatus action);
  void speedUp();
};
