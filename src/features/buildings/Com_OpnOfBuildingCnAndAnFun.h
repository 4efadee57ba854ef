#pragma once
// Buttons over a touched building of the fief, one per possible action.
#include "features/buildings/building_menu.h"
#include "layouts/Com_OpnOfBuildingCnAndAnFun.h"
#include "ui/Rows.h"

class SolOpnOfBuildingCnAndAnFunBtn : public layout::SolOpnOfBuildingCnAndAnFunBtn<> {
public:
  void SetData(OptimizeBuildingStatus action, bool pointedAt);
};

class Com_OpnOfBuildingCnAndAnFun : public layout::Com_OpnOfBuildingCnAndAnFun<> {
public:
  void SetData(const BuildingMenu& menu);

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Rows<SolOpnOfBuildingCnAndAnFunBtn> BtnList{Sol_OpnOfBuildingCnAndAnFunBtn};

  BuildingMenu menu_;
  Ref<Node> anchor_;  // object above the building, which the menu follows

  void makeRoom();
  void press(OptimizeBuildingStatus action);
  void speedUp();
};
