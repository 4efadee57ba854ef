#pragma once
// The rank races: a tab for each, with the player's place in it. One race is of the clans; the others are his own.
#include "features/activities/rank_race/ClanRace.h"
#include "features/activities/rank_race/PersonalRace.h"
#include "ui/SolBoonsTitle.h"

class Page_Scramble : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_title{this, "Tran_title"}, Tran_ui_r{this, "Tran_ui_r"};
  RowTemplate<SolBoonsTitle> Sol_BoonsTitle{this, "Tran_ui_l/Scrr_View/Viewport/Tran_leftTitle/Sol_BoonsTitle"};
  Rows<SolBoonsTitle> mBoonsItemList{Sol_BoonsTitle};

  Image Img_LongGp{this, "Tran_ui_r/Img_LongGp"};
  Image Img_bgl{this, "Tran_ui_r/Img_LongGp/Img_bgl"}, Img_bgr{this, "Tran_ui_r/Img_LongGp/Img_bgr"};
  Text Txt_Des{this, "Tran_ui_r/Img_LongGp/Image/Txt_Des"}, Txt_LeftRankName{this, "Tran_ui_r/Img_LongGp/Image/Txt_LeftRankName"};
  Text Txt_LeftRank{this, "Tran_ui_r/Img_LongGp/Image/Txt_LeftRankName/Txt_LeftRank"};
  Countdown Txt_TimeDrop{this, "Tran_ui_r/Tran_ShowTime/Txt_TimeDrop"};

  Control<PersonalRace> Tran_Info{this, "Tran_Info"};
  Control<ClanRace> Tran_ClanRank{this, "Tran_ClanRank"};

  std::int32_t _selectedActivityId = 0;

  void racesTold();
  void showRedDots();
  void select(std::int32_t id);
  void showRank(const CLS_AcitvityRank_Info& record);
  void ShowTimeLimit(const CLS_AcitvityRank_Info& record);
};
