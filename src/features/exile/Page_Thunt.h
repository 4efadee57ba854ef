#pragma once
// The treasure hunt: when it runs and what treasures bring, and its ranking.
#include "features/exile/HunterRow.h"
#include "stores/ThuntData.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntRank : public HunterRow {
public:
  void InitData(int rank, const CLS_ThuntTop& data);  // 0: not ranked

private:
  AwardIcons Tran_RankAward{this, "Tran_RankAward"};
};

class Page_Thunt : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Title{this, "Tran_Title"};
  Toggle Tog_Info{this, "Tag/Tog_Info"}, Tog_Rank{this, "Tag/Tog_Rank"};

  Tran Tran_Info{this, "Tran_Info"};
  AwardIcons Tran_AwardList{this, "Tran_Info/Tran_Award/Tran_AwardList"};
  Text Txt_TimeTips{this, "Tran_Info/Tran_OpenTime/Txt_TimeTips"}, Txt_Prompt{this, "Tran_Info/Tran_Award/Txt_Prompt"};
  Button Btn_List{this, "Tran_Info/Tran_Award/Btn_List"};
  Button grades_[3]{{this, "Tran_Info/type/Btn_Type1"}, {this, "Tran_Info/type/Btn_Type2"}, {this, "Tran_Info/type/Btn_Type3"}};

  Tran Tran_Rank{this, "Tran_Rank"}, Tran_RankList{this, "Tran_Rank/Tran_RankList"};
  Control<SolThuntRank> Tran_Self{this, "Tran_Rank/Tran_Self"};
  RowTemplate<SolThuntRank> Sol_ThuntRank{this, "Tran_Rank/Sol_ThuntRank"};
  ScrollList<SolThuntRank> mRankScroll{*this, Tran_RankList, Sol_ThuntRank, {.childOnTouch = true}};
  std::vector<CLS_ThuntTop> mListTop;

  void showInfo();
  void showGradeAwards(ETreasureHuntLevel grade);
  void showTime();
  void showRanking(const G2C_Thunt_ThuntTop& answer);
};
