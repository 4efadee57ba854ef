#pragma once
// Label over a building: name, level, progress of construction and recruitment, and an icon if something can be collected.
#include "engine/tween.h"
#include "layouts/Com_CityBuildInformation.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/economy/City.h"
#include "ui/Com_Time.h"

enum class EBuildingType;

class Com_CityBuildInformation : public layout::Com_CityBuildInformation<> {
public:
  void Init(Node* building, const CLS_BuildingPlayerInfo& info);  // for a building in the player's own city
  void Init(Node* building, const CLS_CityBuildingInfo& info);    // for a building in the clan's city
  // `_IsRun`: the player has just harvested all buildings at once.
  void RefreshData(const CLS_BuildingPlayerInfo& info, bool _IsRun = false);
  void RefreshData(const CLS_CityBuildingInfo& info);
  void SetGetNum(std::int64_t num);  // shows "+num" after a harvest

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  Ref<Node> objPos;  // the building's object in the scene
  int posId = 0;
  EBuildingType mBuildingType{};
  Ref<Com_Time> m_time, m_time1, timetitle;
  bool willRunAction = false;  // the player has tapped the icon, so the next RefreshData() fades it out
  std::int64_t totalStock = 0;
  bool sparkles_ = false;
  Scope free_;         // timer until the player can finish the construction for free
  Tween wobbling_[3];  // 0: icon for things to collect, 1: button to finish construction for free, 2: icon of the clan's chests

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
