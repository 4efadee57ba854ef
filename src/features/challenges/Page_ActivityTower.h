#pragma once
// The tower: floors that are won one after the other, each attempt for tokens.
#include "protocol/battle/Tower.h"
#include "ui/Com_BustHeadIcon.h"
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigTower;

namespace ActivityTowerHelp {
const ConfigTower* GetConfig(const CLS_TowerInfo& towerInfo);  // the first row stands in for one that is missing
}

// A floor in the list.
class SolSrollItem : public UIBase {
public:
  void SetInfo(int index, ETowerState state, bool selected);

  RowAction<> chosen;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Selected{this, "Img_Selected"}, Img_Reward{this, "Img_Reward"};
  Text Txt_TowerNum{this, "Txt_TowerNum"};
};

class Page_ActivityTower : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  Tran Tran_Back{this, "Tran_Back"}, Tran_TowerScroll{this, "Tran_TowerScroll"};
  RowTemplate<SolSrollItem> Sol_SrollItem{this, "Sol_SrollItem"};
  ScrollList<SolSrollItem> mScrollTower{*this, Tran_TowerScroll, Sol_SrollItem};
  Text Txt_Lingpai_count{this, "Tran_Tokens/Txt_Lingpai_count"};
  Button Btn_Add_lingpai{this, "Tran_Tokens/Btn_Add_lingpai"}, Btn_GoShop{this, "Btn_GoShop"};

  Tran Tran_TowerInfo{this, "Tran_TowerInfo"};
  Text Txt_TowerNow{this, "Tran_TowerInfo/Txt_TowerNow"}, Txt_Power{this, "Tran_TowerInfo/Txt_Power"};
  RowTemplate<Com_BustHeadIcon> Sol_Enemy{this, "Tran_TowerInfo/Tran_EnemyList/Sol_Enemy"};
  Rows<Com_BustHeadIcon> _headIcon{Sol_Enemy};
  Text Txt_RewardText{this, "Tran_TowerInfo/Txt_RewardText"};
  Control<RewardStrip> Tran_RewardList{this, "Tran_TowerInfo/Tran_RewardList"};
  Tran Tran_RewardGeneral{this, "Tran_TowerInfo/Tran_RewardGeneral"};
  Control<SolAwordItem> Tran_GeneralIcon{this, "Tran_TowerInfo/Tran_RewardGeneral/Tran_GeneralIcon"};
  Text Txt_TowerFloor{this, "Tran_TowerInfo/Tran_RewardGeneral/Txt_TowerFloor"};
  Button Btn_Enter{this, "Tran_TowerInfo/Btn_Enter"};
  Text Txt_LingPai_Cost{this, "Tran_TowerInfo/Txt_LingPai_Cost"};

  std::vector<CLS_TowerInfo> floors_;
  CLS_TowerInfo selected_;
  std::int32_t _unlockedFloorId = 0;  // the highest that can be looked at

  void showFloors(const G2C_Tower_Info& tower);
  void select(const CLS_TowerInfo& floor);
  void showMilestone();
  void FreshLP();
  void enter();
};
