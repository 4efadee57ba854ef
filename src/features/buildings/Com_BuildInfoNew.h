#pragma once
// The panel on which a building of the fief is built and raised: what it does, what its next level needs, how far work on it has
// come, and what it costs to have it at once. The pages of buildings hold one.
#include "features/buildings/FinishNow.h"
#include "features/buildings/SolTranRes.h"
#include "features/buildings/SolUpdateRes.h"
#include "layouts/Com_BuildInfoNew.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

struct ConfigBuilding;

class Com_BuildInfoNew : public layout::Com_BuildInfoNew<> {
public:
  using Action = std::function<void()>;

  // As it is known, until the server has told how it stands there; the callback runs whenever the answer is shown.
  void ShowFieFBuildInfo(EBuildingType type, int place, bool collects);
  void SetBuildInfoCallBack(Action call) { mBuildInfoCallBack = std::move(call); }
  void SetUpdateLvCallBack(Action call) { mUpLvSuccCall = std::move(call); }  // it may have risen

  const ConfigBuilding* BuildInfo() const { return mBuildConfigInfo; }  // at its present level; none before the answer
  bool IsBuilded() const;

protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  RowTemplate<SolTranRes> Sol_TranRes{this, "Img_UpdateLeve/Tran_ResData/SolTranRes"};
  Rows<SolTranRes> mResList{Sol_TranRes};

  RowTemplate<SolUpdateRes> Sol_UpdateRes{this, "Img_UpdateLeve/Img_UpdateRes/Tran_UpdateInfo/SolUpdateRes"};
  Rows<SolUpdateRes> mUpdateList{Sol_UpdateRes};
  Widget<Com_Time> mTimeCom{this, "Img_UpdateLeve/Img_UpdateRes/Tran_Updating/Sld_Updating/Tran_TimeParent"};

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
