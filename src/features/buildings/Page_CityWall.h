#pragma once
// The walls of the main city's camps: they are repaired, and fitted with works that hold up besiegers.
#include "features/buildings/CityBuildingPage.h"
#include "features/buildings/WallState.h"

class SolwallInfo : public UIBase {
public:
  void SetData(const CLS_CampWallInfo& data, bool select);

private:
  Text Txt_defendername3{this, "Txt_defendername3"}, Txt_defender3{this, "Sld_defender3/Txt_defender3"};
  Slider Sld_defender3{this, "Sld_defender3"};
  Image Img_select{this, "Img_select"}, Img_fir{this, "Img_fir"};
};

class SoltoolBuild : public UIBase {
public:
  void SetData(EWallWorkType type, int curNum, int maxNum);

  Button Btn_goToolBuild{this, "Btn_goToolBuild"};

private:
  Image Img_toolIcon{this, "Img_toolIcon"};
  Text Txt_toolName{this, "Txt_toolName"}, Txt_toolNum{this, "Txt_toolNum"};
};

class Page_CityWall : public CityBuildingPage {
public:
  Page_CityWall()
      : CityBuildingPage(EBuildingType::城墙, "LangIns_245",
                         {{"info", "LangIns_0225_10"}, {"repair", "LangIns_0225_11"}, {"tool", "LangIns_0225_12"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_topIcon{this, "Tran_topIcon"};  // the camps
  RowTemplate<SolwallInfo> Sol_wallInfo{this, "Tran_topIcon/Sol_wallInfo"};
  Rows<SolwallInfo> mWallList{Sol_wallInfo};

  Tran Tran_repairWall{this, "Tran_repairWall"};
  Text Txt_teamname{this, "Tran_repairWall/Txt_teamname"};
  Control<WallState> state_{this, "Tran_repairWall/WallState"};

  Tran Tran_tool{this, "Tran_tool"};
  Text Txt_teamname3{this, "Tran_tool/Txt_teamname3"};
  RowTemplate<SoltoolBuild> Sol_toolBuild{this, "Tran_tool/Tran_toolBuild/Sol_toolBuild"};
  Rows<SoltoolBuild> mToolBuildList{Sol_toolBuild};

  Tran Tran_toolInfo{this, "Tran_toolInfo"};  // asks how many works are to be built
  Tran Tran_Notice{this, "Tran_toolInfo/Tran_Notice"};
  Image Img_toolInfoIcon{this, "Tran_toolInfo/Img_toolInfoIcon"};
  Text Txt_toolInfoName{this, "Tran_toolInfo/Txt_toolInfoName"}, Txt_toolDesc{this, "Tran_toolInfo/Txt_toolDesc"};
  Text Txt_toolInfoNum{this, "Tran_toolInfo/Txt_toolInfoNum"};          // in stock
  Text Txt_toolCanBuildNum{this, "Tran_toolInfo/Txt_toolCanBuildNum"};  // chosen
  RowTemplate<SolCostItem> Sol_toolCost{this, "Tran_toolInfo/Tran_toolCost/SolCostItem"};
  Rows<SolCostItem> mToolBuildCostList{Sol_toolCost};
  Control<NumberChooser> count_{this, "Tran_toolInfo/Number/NumberChooser"};
  Button Btn_buildTool{this, "Tran_toolInfo/Btn_buildTool"}, Btn_closeToolBuild{this, "Tran_toolInfo/Btn_closeToolBuild"};

  CLS_WallInfo wall_;
  int mCurIndex = 0;  // the camp on show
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
