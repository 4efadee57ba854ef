#pragma once
// The arena's best, with what their ranks bring; below them the player himself.
#include "protocol/battle/Arena.h"
#include "ui/RankLook.h"
#include "ui/ScrollList.h"

class SolJJCrankItem : public UIBase {
public:
  void SetData(const CLS_ArenaTopData& data);

private:
  Image Img_rankBG{this, "Img_rankBG"}, Img_icon{this, "Img_icon"};
  Text Txt_rankNum{this, "Txt_rankNum"}, Txt_playerName{this, "Txt_playerName"};
  Text Txt_playerStore{this, "Txt_playerStore"}, Txt_playerLevel{this, "Txt_playerLevel"};
  Control<SolAwordItem> Tran_awardDay{this, "Tran_awardDay"}, Tran_awardWeek{this, "Tran_awardWeek"};
  RankLook rank_{Img_rankBG, Txt_rankNum, Tran_awardDay, Tran_awardWeek};
};

class Page_jjc_rank : public UIRefreshed<G2C_Arena_TOP> {
protected:
  void OnLoadedUIObj() override { ShowTitle(*this, *Tran_HUD, "LangWorkshop_19"); }
  void refresh(const G2C_Arena_TOP& top) override;

private:
  Tran Tran_HUD{this, "Tran_HUD"}, Tran_GridRanking{this, "Tran_GridRanking"};
  RowTemplate<SolJJCrankItem> Sol_JJC_rankItem{this, "Sol_JJC_rankItem"};
  ScrollList<SolJJCrankItem> RankItemScroll{*this, Tran_GridRanking, Sol_JJC_rankItem};
  Control<SolJJCrankItem> selfInfo{this, "Tran_selfItem"};
};
