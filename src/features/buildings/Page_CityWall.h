#pragma once
// The walls of the main city's camps: they are repaired, and fitted with works that hold up besiegers.
#include "features/buildings/CityBuildingPage.h"
#include "protocol/economy/Wall.h"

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
  Text Txt_toolName{this, "Txt_toolName"}, Txt_toolDesc{this, "Txt_toolDesc"}, Txt_toolNum{this, "Txt_toolNum"};
};

class Page_CityWall : public CityBuildingPage {
public:
  Page_CityWall() : CityBuildingPage(EBuildingType::城墙, {{"repair", "LangIns_0225_11"}, {"tool", "LangIns_0225_12"}}) {}

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_topIcon{this, "Tran_topIcon"};  // the camps
  RowTemplate<SolwallInfo> Sol_wallInfo{this, "Tran_topIcon/Sol_wallInfo"};
  Rows<SolwallInfo> mWallList{Sol_wallInfo};

  Tran Tran_repairWall{this, "Tran_repairWall"};
  Text Txt_teamname{this, "Tran_repairWall/Txt_teamname"}, Txt_num{this, "Tran_repairWall/Sld_progress/Txt_num"};
  Slider Sld_progress{this, "Tran_repairWall/Sld_progress"};
  Image Img_fire{this, "Tran_repairWall/Img_fire"};
  Text Txt_repairTime{this, "Tran_repairWall/Txt_repairTime"};
  RowTemplate<SolUpdateRes> Sol_repairCost{this, "Tran_repairWall/Tran_repairCost/SolUpdateRes"};
  Rows<SolUpdateRes> mCostList{Sol_repairCost};
  Button Btn_repair{this, "Tran_repairWall/Btn_repair"};

  Tran Tran_tool{this, "Tran_tool"};
  Text Txt_teamname3{this, "Tran_tool/Txt_teamname3"};
  RowTemplate<SoltoolBuild> Sol_toolBuild{this, "Tran_tool/Tran_toolBuild/Sol_toolBuild"};
  Rows<SoltoolBuild> mToolBuildList{Sol_toolBuild};

  Tran Tran_toolInfo{this, "Tran_toolInfo"};  // asks how many works are to be built
  Text Txt_toolInfoName{this, "Tran_toolInfo/Txt_toolInfoName"};
  Image Img_toolInfoIcon{this, "Tran_toolInfo/Img_toolInfoIcon"};
  RowTemplate<SolUpdateRes> Sol_toolCost{this, "Tran_toolInfo/Tran_toolCost/SolUpdateRes"};
  Rows<SolUpdateRes> mToolBuildCostList{Sol_toolCost};
  Control<NumberChooser> count_{this, "Tran_toolInfo/Number/NumberChooser"};
  Button Btn_buildTool{this, "Tran_toolInfo/Btn_buildTool"}, Btn_closeToolBuild{this, "Tran_toolInfo/Btn_closeToolBuild"};

  CLS_WallInfo wall_;
  int mCurIndex = 0;  // the camp on show
  EWallWorkType mType{};
  Ref<Com_Time> burning_;

  void take(const CLS_WallInfo& wall);
  void show();
  void showRepair(const CLS_CampWallInfo& camp);
  void goToolBuild(EWallWorkType type);
  void showMaterials();
};
