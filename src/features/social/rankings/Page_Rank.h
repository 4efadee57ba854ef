#pragma once
// Rankings of clans, players, generals and equipment.
#include "features/social/rankings/ClanBoard.h"
#include "features/social/rankings/RankBoard.h"
#include "layouts/Page_Rank.h"
#include "ui/Rows.h"
#include "ui/SolBtnTag.h"

class Page_Rank : public layout::Page_Rank<> {
protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolBtnTag> Sol_RankMainTitle{this, "Tran_MainTitle/Sol_RankMainTitle"};
  RowTemplate<SolBtnTag> Sol_RankSubTitle{this, "Tran_Title_Sub/Sol_RankSubTitle"};
  Rows<SolBtnTag> _mainTitles{Sol_RankMainTitle}, _subTitles{Sol_RankSubTitle};

  int main = -1, sub = 0;  // indices of the selected tabs; `main` is -1 until a tab is selected

  void ReceiveTopVersionMsg();
  void showMainTitles();
  void choose(int mainTitle, int subTitle);
  void LoadWindowInfoByFlag();
};
