#pragma once
// The walls of the main city's camps: they are repaired, and fitted with works that hold up besiegers.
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
  double shownAt_ = 0;  // realTime()
  Scope fires_;         // redraws the page when one burns out
  int mCurIndex = 0;    // the camp on show
  EWallWorkType mType{};
  int mMaxNum = 0;  // works that can be built now

  void take(const CLS_WallInfo& wall);
  void show();
  void refreshRepair(const CLS_CampWallInfo& camp);
  void goToolBuild(EWallWorkType type);
  void SliderChanged();
};

// As many as there is room for and the player's materials cover. One that covers none limits nothing: its row tells of the lack.
int buildableWorks(int room, std::string_view materials);
