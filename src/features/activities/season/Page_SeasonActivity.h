#pragma once
// Season screen: the four periods (spring to winter), the awards for the player in the current period, and three rankings.
#include "features/activities/season/SeasonAwards.h"
#include "features/activities/season/SeasonRankings.h"
#include "layouts/Page_SeasonActivity.h"
#include "ui/Rows.h"

class SolSeasonBanner : public layout::SolSeasonBanner<> {
public:
  void InitData(int period);
};

class SolSeasonActivityTitle : public layout::SolSeasonActivityTitle<> {
public:
  void InitData(const std::string& title, bool selected);
};

class Page_SeasonActivity : public layout::Page_SeasonActivity<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolSeasonBanner> banners_{Sol_SeasonBanner};
  Rows<SolSeasonActivityTitle> tabs_{Sol_SeasonActivityTitle};

  std::string _selectedTitle;

  void LoadBanner();
  void DoGoToCheck();
  void OnTitleClick(const std::string& title);
  void LoadDetailInfo();
};
