#pragma once
// A ranking of the season, with what each rank earns and the player's own row. Those of the whole season and of the clans stay
// closed until autumn is over.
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
