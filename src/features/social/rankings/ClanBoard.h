#pragma once
// The ranking of clans: the first three, the player's own, and the whole list in a window.
#include "features/social/rankings/SolClanRankItem.h"
#include "ui/ScrollList.h"

class ClanBoard : public UIBase {
public:
  void show(const std::vector<CLS_TopData>& clans);

protected:
  void OnLoadedUIObj() override;

private:
  Control<SolClanRankItem> first{this, "Tran_Places/Tran_First/Tran_HaveClan"},
      second{this, "Tran_Places/Tran_Second/Tran_HaveClan"};
  Control<SolClanRankItem> third{this, "Tran_Places/Tran_Third/Tran_HaveClan"};
  Text noFirst{this, "Tran_Places/Tran_First/Txt_NoClan"}, noSecond{this, "Tran_Places/Tran_Second/Txt_NoClan"};
  Text noThird{this, "Tran_Places/Tran_Third/Txt_NoClan"};
  Control<SolClanRankItem> Tran_HaveSelfClan{this, "Tran_SelfClan/Tran_HaveSelfClan"};
  Text Txt_NoSelfClan{this, "Tran_SelfClan/Txt_NoSelfClan"};
  Button Btn_MoreRank{this, "Btn_MoreRank"};

  Tran Tran_MoreClan{this, "Tran_MoreClan"};
  Image Img_Shade{this, "Tran_MoreClan/Img_Shade"};
  Tran Tran_Title_Clan{this, "Tran_MoreClan/Tran_Frame/Tran_Title_Clan"};
  Button Btn_CloseClan{this, "Tran_MoreClan/Tran_Frame/Btn_CloseClan"};
  Tran Tran_ClanList{this, "Tran_MoreClan/Tran_Frame/Tran_ClanList"};
  RowTemplate<SolClanRankItem> Sol_ClanRankItem{this, "Tran_MoreClan/Tran_Frame/Sol_ClanRankItem"};
  ScrollList<SolClanRankItem> rows{*this, Tran_ClanList, Sol_ClanRankItem};

  std::vector<CLS_TopData> clans_;

  void LoadSelfClanInfo();
  void OnMoreClanRankBtnClick();
};
