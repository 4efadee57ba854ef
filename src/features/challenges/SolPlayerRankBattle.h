#pragma once
// A lord on the drill hall's ladder.
#include "protocol/world/Theater.h"
#include "ui/RankLook.h"

class SolPlayerRankBattle : public UIBase {
public:
  void Init(const CLS_TheaterTopNode& info);

private:
  Tran Tran_less{this, "Tran_less"}, Tran_Shuang{this, "Tran_Shuang"};  // behind odd ranks, and even ones
  Image Img_RankLevel_Player{this, "Img_RankLevel_Player"}, Img_Icon_Player{this, "Img_Icon_Player"};
  Text Txt_RankLevel_Player{this, "Txt_RankLevel_Player"};
  Text Txt_ItemName_Player{this, "Txt_ItemName_Player"}, Txt_Num_Player{this, "Txt_Num_Player"};
  Control<SolAwordItem> Img_dayjiangli{this, "Img_dayjiangli"}, Img_mouthjiangli{this, "Img_mouthjiangli"};
  RankLook rank_{Img_RankLevel_Player, Txt_RankLevel_Player, Img_dayjiangli, Img_mouthjiangli};
};
