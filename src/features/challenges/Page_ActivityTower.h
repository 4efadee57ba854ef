#pragma once
// Screen of the tower. The player must win its floors one after the other. Each attempt costs tokens.
#include "layouts/Page_ActivityTower.h"
#include "protocol/battle/Tower.h"
#include "ui/Com_BustHeadIcon.h"
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigTower;

namespace ActivityTowerHelp {
const ConfigTower* GetConfig(const CLS_TowerInfo& towerInfo);  // the floor's table row; if there is none, the first row
}

// Row in the list of floors.
class SolSrollItem : public UIBase {
public:
  void SetInfo(int floor, ETowerState state, bool selected);

  RowAction<> chosen{this};

private:
  Image Img_Selected{this, "Img_Selected"}, Img_Reward{this, "Img_Reward"};
  Text Txt_TowerNum{this, "Txt_TowerNum"};
};

class Page_ActivityTower : public layout::Page_ActivityTower<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  RowTemplate<SolSrollItem> Sol_SrollItem{this, "Sol_SrollItem"};
  ScrollList<SolSrollItem> mScrollTower{*this, Tran_TowerScroll, Sol_SrollItem};

  Rows<Com_BustHeadIcon> _headIcon{Sol_Enemy};

  std::vector<CLS_TowerInfo> floors_;
  CLS_TowerInfo selected_;
  std::int32_t _unlockedFloorId = 0;  // the highest floor that can be selected

  void showFloors(const G2C_Tower_Info& tower);
  void select(const CLS_TowerInfo& floor);
  void showMilestone();
  void FreshLP();
  void enter();
};
