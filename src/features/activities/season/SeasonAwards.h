#pragma once
// The player's awards of the present period: in summer they are exchanged for items, else earned by points.
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

struct ConfigSeasonAward;

class SolSeasonAwardItem : public UIBase {
public:
  void InitData(const ConfigSeasonAward& award);

private:
  Text Txt_Title{this, "Tran_Title/Txt_Title"};
  AwardIcons Tran_AwardItemList{this, "Tran_AwardItemList"};

  Tran Tran_Summer{this, "Tran_Summer"};
  AwardIcons Tran_CostItemList{this, "Tran_Summer/Tran_CostItemList"};
  Button Btn_Exchange{this, "Tran_Summer/Btn_Exchange"};

  Tran Tran_Spring{this, "Tran_Spring"};
  Button Btn_Get{this, "Tran_Spring/Btn_Get"};
  Text Txt_Get{this, "Tran_Spring/Btn_Get/Txt_Get"}, Txt_Progress{this, "Tran_Spring/Txt_Progress"};

  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
  void showExchange(const ConfigSeasonAward& award);
  void showMilestone(const ConfigSeasonAward& award);
};

class SeasonAwards : public UIBase {
public:
  void LoadPersonalAwardDetail();

private:
  Tran Tran_AwardItemList{this, "Tran_AwardItemList"};
  RowTemplate<SolSeasonAwardItem> Sol_SeasonAwardItem{this, "Tran_AwardItemList/Sol_SeasonAwardItem"};
  ScrollList<SolSeasonAwardItem> _awardScroll{*this, Tran_AwardItemList, Sol_SeasonAwardItem};

  void OnLoadedUIObj() override;
};
