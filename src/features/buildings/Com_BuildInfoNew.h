#pragma once
// The panel on which a building of the fief is built and raised: what it does, what its next level needs, how far work on it has
// come, and what it costs to have it at once. The pages of buildings hold one.
#include "features/buildings/FinishNow.h"
#include "features/buildings/SolTranRes.h"
#include "features/buildings/SolUpdateRes.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

struct ConfigBuilding;

class Com_BuildInfoNew : public UIBase {
public:
  using Action = std::function<void()>;

  // As it is known, until the server has told how it stands there; the callback runs whenever the answer is shown.
  void ShowFieFBuildInfo(EBuildingType type, int place, bool collects);
  void SetBuildInfoCallBack(Action call) { mBuildInfoCallBack = std::move(call); }
  void SetUpdateLvCallBack(Action call) { mUpLvSuccCall = std::move(call); }  // it has risen

  const ConfigBuilding* BuildInfo() const { return mBuildConfigInfo; }  // at its present level; none before the answer
  bool IsBuilded() const;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_BuildHeader{this, "Img_UpdateLeve/Img_BuildHeader"};
  Text Txt_BuildLv{this, "Img_UpdateLeve/Txt_BuildLv"}, Txt_Des{this, "Img_UpdateLeve/Txt_Des"};
  Tran Tran_ResData{this, "Img_UpdateLeve/Tran_ResData"};
  RowTemplate<SolTranRes> Sol_TranRes{this, "Img_UpdateLeve/Tran_ResData/SolTranRes"};
  Rows<SolTranRes> mResList{Sol_TranRes};

  Tran Tran_UpdateInfo{this, "Img_UpdateLeve/Img_UpdateRes/Tran_UpdateInfo"};  // what the next level needs,
  RowTemplate<SolUpdateRes> Sol_UpdateRes{this, "Img_UpdateLeve/Img_UpdateRes/Tran_UpdateInfo/SolUpdateRes"};
  Rows<SolUpdateRes> mUpdateList{Sol_UpdateRes};
  Tran Tran_Updating{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating"};  // or how it grows,
  Text Txt_UpPrompt{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating/Txt_UpPrompt"};
  Slider Sld_Updating{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating/Sld_Updating"};
  Control<Com_Time> mTimeCom{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating/Sld_Updating/Tran_TimeParent"};
  Button Btn_SpeedBtn{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating/Btn_SpeedBtn"};
  Tran Tran_MaxLevel{this, "Img_UpdateLeve/Img_UpdateRes/Tran_MaxLevel"};  // or that there is none

  Button Btn_LeftBtn{this, "Img_UpdateLeve/Btn_LeftBtn"};  // collects
  Image Img_LeftState{this, "Img_UpdateLeve/Btn_LeftBtn/Img_LeftState"};
  Button Btn_RightBtn{this, "Img_UpdateLeve/Btn_RightBtn"};  // builds
  Text Txt_RightBtnText{this, "Img_UpdateLeve/Btn_RightBtn/Txt_RightBtnText"};

  Tran Tran_fastBuild{this, "Img_UpdateLeve/Tran_fastBuild"};
  FinishNow finishNow_{*this};

  EBuildingType mBuildType{};
  int mBuildPos = 0;
  bool mLeftShow = false;
  const ConfigBuilding* mBuildConfigInfo = nullptr;
  Action mBuildInfoCallBack, mUpLvSuccCall;
  float minutes_ = 0;  // that building takes, or still takes

  CLS_BuildingPlayerInfo building() const;
  void ShowFaceInfo();
  bool ShowUpdateData(const CLS_BuildingPlayerInfo& building);  // whether all is there
  void ShowUpdating(const CLS_BuildingPlayerInfo& building);
  void SetRightBtnState(const CLS_BuildingPlayerInfo& building, bool grows, bool ready);

  void UpdateBuildLvBtnCallBack();
  void SpeedInfoByServer(const struct G2C_Player_SpeedupInfo& info);
};
