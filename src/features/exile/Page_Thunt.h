#pragma once
// Screen of the treasure hunt: its schedule, the awards of the treasures, and a ranking of the players.
#include "features/exile/HunterRow.h"
#include "layouts/Page_Thunt.h"
#include "stores/ThuntData.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntRank : public HunterRow {
public:
  void InitData(int rank, const CLS_ThuntTop& data);  // `rank` 0 means no rank

private:
  AwardIcons Tran_RankAward{this, "Tran_RankAward"};
};

class Page_Thunt : public layout::Page_Thunt<> {
protected:
  void OnLoadedUIObj() override;

private:
  Button grades_[3]{{this, "Tran_Info/type/Btn_Type1"}, {this, "Tran_Info/type/Btn_Type2"}, {this, "Tran_Info/type/Btn_Type3"}};

  ScrollList<SolThuntRank> mRankScroll{*this, Tran_RankList, Sol_ThuntRank, {.childOnTouch = true}};
  std::vector<CLS_ThuntTop> mListTop;

  void showInfo();
  void showGradeAwards(ETreasureHuntLevel grade);
  void showTime();
  void showRanking(const G2C_Thunt_ThuntTop& answer);
};
