#pragma once
// Shows a ranking of the season, with the award for each rank and the player's own row. The rankings of the whole season and of
// the clans open when autumn is over.
#include "features/activities/season/Com_RankIcon.h"
#include "layouts/Page_SeasonActivity.h"
#include "layouts/SolSeasonRankItem.h"
#include "stores/season.h"
#include "ui/ScrollList.h"

struct SeasonRankData {
  CLS_SeasonTop TopData;
  int RankLevel;
  ESeasonTopType TopType;
};

class SolSeasonRankItem : public layout::SolSeasonRankItem<> {
public:
  void InitData(const SeasonRankData& rank);
};

class SeasonRankings : public layout::SeasonRankings<> {
  ScrollList<SolSeasonRankItem> _rankScroll{*this, Tran_RankScroll, Sol_SeasonRankItem};

  void OnLoadedUIObj() override;
  void ReceiveRankInfo(const G2C_Season_Top& ranking);
};
