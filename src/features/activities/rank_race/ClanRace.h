#pragma once
// Panel of the ranking event for clans. It has a row for each rank with an award, even if no clan has this rank yet.
#include "layouts/Page_Scramble.h"
#include "ui/ScrollList.h"

struct CLS_GuildTopInfo;

class SolScramClanList : public layout::SolScramClanList<> {
public:
  void SetData(const CLS_GuildTopInfo& clan, int rank, std::string_view award);
};

class ClanRace : public layout::ClanRace<> {
  ScrollList<SolScramClanList> ActRankScroll{*this, Tran_ShowRankPos, Sol_ScramClanList};

  void OnLoadedUIObj() override;
  void showClans();
};
