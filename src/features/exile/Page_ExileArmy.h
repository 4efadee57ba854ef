#pragma once
// What lies over an exile map: the names of bases and treasures, how far the armies have come, and the way home.
#include "features/exile/ExileArmyMarchLineComponent.h"
#include "ui/Rows.h"

class ExileArmyCityComponent;
class ExileArmyThuntComponent;

class SolExileArmyStateName : public UIBase {
public:
  void InitData(const ExileArmyCityComponent& base);
  void InitData(const ExileArmyThuntComponent& object);
  void follow();

private:
  Image Img_LevelBg{this, "Image_NameBg/Img_LevelBg"}, Img_Country{this, "Image_NameBg/Img_Country"};
  Text Txt_BuildLevel{this, "Image_NameBg/Img_LevelBg/Txt_BuildLevel"}, Txt_BuildName{this, "Image_NameBg/Txt_BuildName"};
  glm::vec3 anchor_{0};
};

class SolExileArmyLineInfo : public UIBase {
public:
  Ref<ExileArmyMarchLineComponent> mCmp;
  void follow();

private:
  Tran NameBg{this, "NameBg"};
  Image Img_Progress{this, "NameBg/Img_Progress"};
  Text Txt_Time{this, "NameBg/Img_Progress/Txt_Time"};
};

class Page_ExileArmy : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;
  void onLateUpdate() override;

private:
  RowTemplate<SolExileArmyStateName> Sol_ExileArmyStateName{this, "Tran_MoveUI/Sol_ExileArmyStateName"};
  RowTemplate<SolExileArmyLineInfo> Sol_ExileArmyLineInfo{this, "Tran_Marches/Sol_ExileArmyLineInfo"};
  Rows<SolExileArmyStateName> mSolNameList{Sol_ExileArmyStateName}, mSolThuntList{Sol_ExileArmyStateName};
  Rows<SolExileArmyLineInfo> mSolLineInfoList{Sol_ExileArmyLineInfo};
  Tran Tran_cityLocation{this, "Tran_cityLocation"};
  Button Btn_CityLocation{this, "Tran_cityLocation/Btn_CityLocation"};

  void showTreasures();
  void pointHome();
};
