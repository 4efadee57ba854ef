#pragma once
// A rank as a widget: a medal, a number on a plate, or that there is none.
#include "ui/RankBadge.h"
#include "ui/UIBase.h"

class Com_RankIcon : public UIBase {
public:
  void InitData(int rankLevel, int maxRankLevel) {
    constexpr int medals = 3, unranked = 0;
    RankBadge{Img_RankLevel, Txt_RankLevel}.show(rankLevel <= std::max(maxRankLevel, medals) ? rankLevel : unranked);
  }

private:
  Image Img_RankLevel{this, "Img_RankLevel"};
  Text Txt_RankLevel{this, "Txt_RankLevel"};
};
