#pragma once
// Widget for a rank: a medal, a number on a plate, or "unranked".
#include "layouts/Com_RankIcon.h"
#include "ui/RankBadge.h"

class Com_RankIcon : public layout::Com_RankIcon<> {
public:
  void InitData(int rankLevel, int maxRankLevel) {
    constexpr int medals = 3, unranked = 0;
    RankBadge{Img_RankLevel, Txt_RankLevel}.show(rankLevel <= std::max(maxRankLevel, medals) ? rankLevel : unranked);
  }
};
