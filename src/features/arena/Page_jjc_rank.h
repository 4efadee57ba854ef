#pragma once
// Screen with the arena's ranking and the awards for each rank. The player's own rank is below the list.
#include "layouts/Page_jjc_rank.h"
#include "layouts/SolJJCrankItem.h"
#include "protocol/battle/Arena.h"
#include "ui/RankLook.h"
#include "ui/ScrollList.h"

class SolJJCrankItem : public layout::SolJJCrankItem<> {
public:
  void SetData(const CLS_ArenaTopData& data);

private:
  RankLook rank_{Img_rankBG, Txt_rankNum, Tran_awardDay, Tran_awardWeek};
};

class Page_jjc_rank : public layout::Page_jjc_rank<UIRefreshed<G2C_Arena_TOP>> {
protected:
  void OnLoadedUIObj() override { ShowTitle(*Tran_HUD, "LangWorkshop_19"); }
  void refresh(const G2C_Arena_TOP& top) override;

private:
  ScrollList<SolJJCrankItem> RankItemScroll{*this, Tran_GridRanking, Sol_JJC_rankItem};
  Widget<SolJJCrankItem> selfInfo{this, "Tran_selfItem"};
};
