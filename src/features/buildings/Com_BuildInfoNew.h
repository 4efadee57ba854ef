#pragma once
// Panel to build and upgrade a building in the player's own city (the fief). It shows the building's effects, the requirements of
// the next level, the progress of the work, and the price of finishing it at once. The building pages contain this panel.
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

  // Shows the stored data of a building, and requests new data from the server. `place`: id of the building site. `collects`:
  // true if the panel offers a button to collect resources.
  void ShowFieFBuildInfo(EBuildingType type, int place, bool collects);
  void SetBuildInfoCallBack(Action call) { mBuildInfoCallBack = std::move(call); }
  // Sets the function that is called when the building's level may have changed.
  void SetUpdateLvCallBack(Action call) { mUpLvSuccCall = std::move(call); }

  // Table row for the current level. Null until the building's data is known.
  const ConfigBuilding* BuildInfo() const { return mBuildConfigInfo; }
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
  float minutes_ = 0;  // time to build the next level; while the work is running, the remaining time

  CLS_BuildingPlayerInfo building() const;
  void ShowFaceInfo();
  bool ShowUpdateData(const CLS_BuildingPlayerInfo& building);  // returns whether all requirements are met
  void ShowUpdating(const CLS_BuildingPlayerInfo& building);
  void SetRightBtnState(const CLS_BuildingPlayerInfo& building, bool canUpgrade, bool ready);

  void UpdateBuildLvBtnCallBack();
  void SpeedInfoByServer(const struct G2C_Player_SpeedupInfo& info);
};
