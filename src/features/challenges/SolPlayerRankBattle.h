#pragma once
// Row for a player in the drill hall's ranking.
#include "layouts/SolPlayerRankBattle.h"
#include "protocol/world/Theater.h"
#include "ui/RankLook.h"

class SolPlayerRankBattle : public layout::SolPlayerRankBattle<> {
public:
  void Init(const CLS_TheaterTopNode& info);

private:
  RankLook rank_{Img_RankLevel_Player, Txt_RankLevel_Player, Img_dayjiangli, Img_mouthjiangli};
};
