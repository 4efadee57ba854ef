#pragma once
// The player's awards in the current period. In summer, the awards cost items. In the other periods, the awards need points.
#include "layouts/Page_SeasonActivity.h"
#include "ui/ScrollList.h"

struct ConfigSeasonAward;

class SolSeasonAwardItem : public layout::SolSeasonAwardItem<> {
public:
  void InitData(const ConfigSeasonAward& award);

private:
  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
  void showExchange(const ConfigSeasonAward& award);
  void showMilestone(const ConfigSeasonAward& award);
};

class SeasonAwards : public layout::SeasonAwards<> {
public:
  void LoadPersonalAwardDetail();

private:
  ScrollList<SolSeasonAwardItem> _awardScroll{*this, Tran_AwardItemList, Sol_SeasonAwardItem};

  void OnLoadedUIObj() override;
};
