#pragma once
// Shows a player's or a clan's rank: a medal for the ranks 1 to 3, a number for other ranks, or the text "unranked".
#include "layouts/Com_RankIcon.h"
#include "ui/RankBadge.h"

class Com_RankIcon : public layout::Com_RankIcon<> {
public:
  void InitData(int rankLevel, int maxRankLevel) {
    constexpr int medals = 3;
    RankBadge{Img_RankLevel, Txt_RankLevel, std::max(maxRankLevel, medals)}.show(rankLevel);
  }
};
