#pragma once
// Label over a building: name, level, progress of the work, and what can be collected.
#include "engine/tween.h"
#include "layouts/Com_CityBuildInformation.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/economy/City.h"
#include "ui/Com_Time.h"

enum class EBuildingType;

class Com_CityBuildInformation : public layout::Com_CityBuildInformation<> {
public:
  void Init(Node* building, const CLS_BuildingPlayerInfo& info);              // for the fief
  void Init(Node* building, const CLS_CityBuildingInfo& info);                // for the main city
  void RefreshData(const CLS_BuildingPlayerInfo& info, bool _IsRun = false);  // `_IsRun`: everything was harvested at once
  void RefreshData(const CLS_CityBuildingInfo& info);
  void SetGetNum(std::int64_t num);  // shows the number that was collected

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Ref<Node> objPos;  // the building's object in the scene
  int posId = 0;
  EBuildingType mBuildingType{};
  Ref<Com_Time> m_time, m_time1, timetitle;
  bool willRunAction = false;  // true if the player has tapped the icon
  std::int64_t totalStock = 0;
  bool sparkles_ = false;
  Scope free_;         // timer until the work can be finished for free
  Tween wobbling_[3];  // for the icon, the button to finish for free, and the clan's box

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
