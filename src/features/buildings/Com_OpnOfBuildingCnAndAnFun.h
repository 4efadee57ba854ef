#pragma once
// Menu above a building in the player's own city (the fief), with buttons such as "upgrade", "speed up" and "recruit".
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
  Ref<Node> anchor_;  // object in the scene that marks the menu's position

  void moveButtonsBelowCountdowns();
  void press(OptimizeBuildingStatus action);
  void speedUp();
};
