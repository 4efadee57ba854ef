#pragma once
// A ranking of the season, with what each rank earns and the player's own row. Those of the whole season and of the clans stay
// closed until autumn is over.
#include "features/activities/season/Com_RankIcon.h"
#include "stores/season.h"
#include "ui/AwardIcons.h"
#include "ui/Countdown.h"
#include "ui/ScrollList.h"

struct SeasonRankData {
  CLS_SeasonTop TopData;
  int RankLevel;
  ESeasonTopType TopType;
};

class SolSeasonRankItem : public UIBase {
public:
  void InitData(const SeasonRankData& rank);

private:
  Image Img_Self{this, "Img_Self"};
  Tran Tran_NoClan{this, "Tran_NoClan"}, Tran_HaveClan{this, "Tran_HaveClan"};
  Control<Com_RankIcon> Tran_RankIcon{this, "Tran_HaveClan/Tran_RankIcon"};
  AwardIcons Tran_AwardItemList{this, "Tran_HaveClan/Tran_AwardItemList"};
  Image Img_Country{this, "Tran_HaveClan/Img_Country"};
  Text Txt_Name{this, "Tran_HaveClan/Txt_Name"};
  Text Txt_ScoreName{this, "Tran_HaveClan/Txt_ScoreName"}, Txt_Score{this, "Tran_HaveClan/Txt_Score"};
};

class SeasonRankings : public UIBase {
  Tran Tran_Empty{this, "Tran_Empty"}, Tran_OpenCountDown{this, "Tran_Empty/Tran_OpenCountDown"};
  Text Txt_EmptyDes{this, "Tran_Empty/Txt_EmptyDes"};
  Countdown Txt_OpenCountDown{this, "Tran_Empty/Tran_OpenCountDown/Txt_OpenCountDown"};

  Tran Tran_RankScroll{this, "Tran_RankScroll"}, Tran_SelfRank{this, "Tran_SelfRank"};
  RowTemplate<SolSeasonRankItem> Sol_SeasonRankItem{this, "Tran_RankScroll/Sol_SeasonRankItem"};
  ScrollList<SolSeasonRankItem> _rankScroll{*this, Tran_RankScroll, Sol_SeasonRankItem};
  Control<SolSeasonRankItem> Tran_SelfRankItem{this, "Tran_SelfRank/Tran_SelfRankItem"};

  void OnLoadedUIObj() override;
  void ReceiveRankInfo(const G2C_Season_Top& ranking);
};
