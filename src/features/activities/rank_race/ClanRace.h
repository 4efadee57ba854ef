#pragma once
// The race of the clans: a row for each rank that earns something, be it taken or not.
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

struct CLS_GuildTopInfo;

class SolScramClanList : public UIBase {
public:
  void SetData(const CLS_GuildTopInfo& clan, int rank, std::string_view award);

private:
  Image Img_Rank{this, "Tran_info/Img_Rank"};
  Text Txt_RankCount{this, "Tran_info/Txt_RankCount"}, Txt_ClanName{this, "Tran_info/Txt_ClanName"};
  Text Txt_Country{this, "Tran_info/Txt_Country"}, Txt_CityCount{this, "Tran_info/Txt_CityCount"};
  AwardIcons Tran_AwardPos{this, "Tran_info/Tran_AwardPos"};
};

class ClanRace : public UIBase {
  Tran Tran_ShowRankPos{this, "Tran_ShowRankPos"};
  RowTemplate<SolScramClanList> Sol_ScramClanList{this, "Tran_ShowRankPos/Sol_ScramClanList"};
  ScrollList<SolScramClanList> ActRankScroll{*this, Tran_ShowRankPos, Sol_ScramClanList};

  void OnLoadedUIObj() override;
  void showClans();
};
