#pragma once
// Row for a clan in the ranking of clans.
#include "protocol/social/Top.h"
#include "ui/UIBase.h"

class SolClanRankItem : public UIBase {
public:
  void InitData(const CLS_TopData& clan, int rank);  // `rank`: 1 is the best, 0 means unranked

private:
  Image Img_RankLevel{this, "Img_RankLevel"};
  Text Txt_RankLevel{this, "Txt_RankLevel"}, Txt_ClanName{this, "Txt_ClanName"}, Txt_ClanOfficerName{this, "Txt_ClanOfficerName"};
  Text Txt_ClanCityNum{this, "Txt_ClanCityNum"}, Txt_TotalPower{this, "Txt_TotalPower"};
};
