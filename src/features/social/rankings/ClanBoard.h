/*
 * Declares the clan ranking, whose places show() fills at once, while the complete list waits for
 * a tap on the button.
 */
#pragma once
// Ranking of clans. Shows the three best clans and the player's own clan. A button opens the complete list.
#include "features/social/rankings/SolClanRankItem.h"
#include "layouts/Page_Rank.h"
#include "ui/ScrollList.h"

class ClanBoard : public layout::ClanBoard<> {
public:
  void show(const std::vector<CLS_TopData>& clans);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<SolClanRankItem> first{this, "Tran_Places/Tran_First/Tran_HaveClan"},
      second{this, "Tran_Places/Tran_Second/Tran_HaveClan"};
  Widget<SolClanRankItem> third{this, "Tran_Places/Tran_Third/Tran_HaveClan"};
  Text noFirst{this, "Tran_Places/Tran_First/Txt_NoClan"}, noSecond{this, "Tran_Places/Tran_Second/Txt_NoClan"};
  Text noThird{this, "Tran_Places/Tran_Third/Txt_NoClan"};
  Widget<SolClanRankItem> Tran_HaveSelfClan{this, "Tran_SelfClan/Tran_HaveSelfClan"};

  RowTemplate<SolClanRankItem> Sol_ClanRankItem{this, "Tran_MoreClan/Tran_Frame/Sol_ClanRankItem"};
  // Members are initialised in the order of their declaration, so the row template has to stand
  // above the list that receives it.
  ScrollList<SolClanRankItem> rows{*this, Tran_ClanList, Sol_ClanRankItem};

  // Own copy, because the button handler reads it after show() has returned.
  std::vector<CLS_TopData> clans_;

  void LoadSelfClanInfo();
  void OnMoreClanRankBtnClick();
};
