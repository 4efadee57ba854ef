#pragma once
// The plate over a building: its name and level, how far work on it has come, and what waits there to be collected.
#include "engine/tween.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/economy/City.h"
#include "ui/Com_Time.h"

enum class EBuildingType;

class Com_CityBuildInformation : public UIBase {
public:
  void Init(Node* building, const CLS_BuildingPlayerInfo& info);              // of the fief
  void Init(Node* building, const CLS_CityBuildingInfo& info);                // of the main city
  void RefreshData(const CLS_BuildingPlayerInfo& info, bool _IsRun = false);  // _IsRun: everything was harvested at once
  void RefreshData(const CLS_CityBuildingInfo& info);
  void RefreshBuildIcon(std::int64_t Stock);
  void SetGetNum(std::int64_t num);  // so much was collected

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Image Img_IconBg{this, "Img_IconBg"};  // taken by a tap
  Image Img_BuildIcon{this, "Img_IconBg/Img_BuildIcon"};
  Text Txt_GetNumer{this, "Img_IconBg/Txt_GetNumer"};
  Tran Tran_ProgressBg{this, "Progress/Tran_ProgressBg"},
      Tran_ProgressBg1{this, "Progress/Tran_ProgressBg1"};  // building, recruiting
  Slider Sld_BuildPergress{this, "Progress/Tran_ProgressBg/Sld_BuildPergress"};
  Slider Sld_BuildPergress1{this, "Progress/Tran_ProgressBg1/Sld_BuildPergress1"};
  Image Img_buildworktype{this, "Progress/Tran_ProgressBg1/Img_buildworktype"};
  Image Img_NameBgimage{this, "Img_NameBgimage"};
  Image Img_LevelBg{this, "Img_NameBgimage/Img_LevelBg"};
  Text Txt_BuildLevel{this, "Img_NameBgimage/Img_LevelBg/Txt_BuildLevel"};
  Image Img_Lock{this, "Img_NameBgimage/Img_LevelBg/Img_Lock"};
  Text Txt_BuildName{this, "Img_NameBgimage/Txt_BuildName"};
  Tran Tran_effposimage{this, "Img_NameBgimage/Tran_effposimage"};
  Button Btn_buildforfree{this, "Btn_buildforfree"};
  Image Img_Tips{this, "Img_Tips"};
  Tran Tran_BoxAward{this, "Tran_BoxAward"};
  Image Img_BoxAward{this, "Tran_BoxAward/Img_BoxAward"}, Img_BoxIcon{this, "Tran_BoxAward/Img_BoxAward/Img_BoxIcon"};
  Text Txt_LimitTime{this, "Tran_BoxAward/Txt_LimitTime"};

  Ref<Node> objPos;  // the building
  int posId = 0;
  EBuildingType mBuildingType{};
  Ref<Com_Time> m_time, m_time1, timetitle;
  bool willRunAction = false;  // the player has tapped the icon
  std::int64_t totalStock = 0;
  bool sparkles_ = false;
  Scope free_;         // until the rest of the building is free
  Tween wobbling_[3];  // the icon, the free finish, the clan's box

  void showName(EBuildingType type, int level, int maxLevel, int unlockLevel);
  void showEvent();
  void showWork(const CLS_BuildingPlayerInfo& info);
  void offerFreeFinish(const CLS_BuildingPlayerInfo& info);
  void showIcon(const CLS_BuildingPlayerInfo& info, bool _IsRun);
  void RunIconAction();
  void RefreshRedPoint();
  void CheckClanBox();
  void onGetClick();
  int TipsType() const;
};
