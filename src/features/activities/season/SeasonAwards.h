#pragma once
// Lists the awards that the player can get in the current period of the season. In summer, he pays for them with items. In the
// other periods, he needs enough points.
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
