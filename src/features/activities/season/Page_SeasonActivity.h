#pragma once
// The season: its four periods, the player's awards of the present one, and three rankings.
#include "features/activities/season/SeasonAwards.h"
#include "features/activities/season/SeasonRankings.h"
#include "ui/Rows.h"

class SolSeasonBanner : public UIBase {
public:
  void InitData(int period);

private:
  Image Img_Picture{this, "Img_Picture"}, Img_bg{this, "Img_bg"};
  Text Txt_Season{this, "Txt_Season"}, Txt_SystemName{this, "Txt_SystemName"};
};

class SolSeasonActivityTitle : public UIBase {
public:
  void InitData(const std::string& title, bool selected);

private:
  Image Img_Selected{this, "Img_Selected"};
  Text Txt_Tips{this, "Txt_Tips"};
  Tran Tran_CountDown{this, "Tran_CountDown"};
  Countdown Txt_CountDown{this, "Tran_CountDown/Txt_CountDown"};
};

class Page_SeasonActivity : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Title_Top{this, "Tran_Title_Top"};
  RowTemplate<SolSeasonBanner> Sol_SeasonBanner{this, "Tran_Banner/Sol_SeasonBanner"};
  Rows<SolSeasonBanner> banners_{Sol_SeasonBanner};
  RowTemplate<SolSeasonActivityTitle> Sol_SeasonActivityTitle{this, "Tran_MainTitle/Sol_SeasonActivityTitle"};
  Rows<SolSeasonActivityTitle> tabs_{Sol_SeasonActivityTitle};
  Control<SeasonAwards> Tran_PersonalAward{this, "Tran_Details/Tran_PersonalAward"};
  Control<SeasonRankings> Tran_Rank{this, "Tran_Details/Tran_Rank"};

  std::string _selectedTitle;

  void LoadBanner();
  void DoGoToCheck();
  void OnTitleClick(const std::string& title);
  void LoadDetailInfo();
};
