#pragma once
// Page for the walls of a clan's city. Each camp of the city has a wall. Players repair the walls and build traps on them.
#include "features/buildings/CityBuildingPage.h"
#include "features/buildings/WallState.h"
#include "layouts/Page_CityWall.h"

class SolwallInfo : public layout::SolwallInfo<> {
public:
  void SetData(const CLS_CampWallInfo& data, bool select);
};

class SoltoolBuild : public layout::SoltoolBuild<> {
public:
  void SetData(EWallWorkType type, int curNum, int maxNum);
};

class Page_CityWall : public layout::Page_CityWall<CityBuildingPage> {
public:
  Page_CityWall()
      : layout::Page_CityWall<CityBuildingPage>(
            EBuildingType::城墙, "LangIns_245",
            {{"info", "LangIns_0225_10"}, {"repair", "LangIns_0225_11"}, {"tool", "LangIns_0225_12"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Rows<SolwallInfo> mWallList{Sol_wallInfo};

  Widget<WallState> state_{this, "Tran_repairWall/WallState"};

  Rows<SoltoolBuild> mToolBuildList{Sol_toolBuild};

  RowTemplate<SolCostItem> Sol_toolCost{this, "Tran_toolInfo/Tran_toolCost/SolCostItem"};
  Rows<SolCostItem> mToolBuildCostList{Sol_toolCost};
  Widget<NumberChooser> count_{this, "Tran_toolInfo/Number/NumberChooser"};

  CLS_WallInfo wall_;
  double shownAt_ = 0;  // realTime() when wall_ was last updated
  Scope fires_;         // timers that redraw the page when a wall stops burning
  int mCurIndex = 0;    // id of the selected camp
  EWallWorkType mType{};
  int mRoom = 0;    // free space for traps of this type
  int mMaxNum = 0;  // highest number of traps that the player can choose

  void take(const CLS_WallInfo& wall);
  void show();
  void refreshRepair(const CLS_CampWallInfo& camp);
  void goToolBuild(EWallWorkType type);
  void limitCount();
  void SliderChanged();
};

// Returns the highest number of traps that the player can choose. `room`: free space for traps. `materials`: materials for one
// trap. If the player has too little of a material for even one trap, this material doesn't limit the number, so that he can
// still choose a number and see what is missing.
int buildableTraps(int room, std::string_view materials);
