#pragma once
// Entry in a ranking of players, generals or equipment.
#include "protocol/social/Top.h"
#include "ui/UIBase.h"

inline bool ranksPlayers(ETopType type) { return type == ETopType::玩家等级 || type == ETopType::玩家战力; }

class SolRankItem : public UIBase {
public:
  void LoadItemInfo(ETopType type, const CLS_TopData& entry, int rank);  // `rank`: 1 is the best, 0 means unranked
  void LoadSelfItemInfo(ETopType type, const CLS_TopData& entry, int rank);
  void SetEmptyInfo();  // clears the row; used if the player has nothing that could be ranked

  CLS_TopData mTopData;

private:
  Image Img_Self{this, "Img_Self"}, Img_RankLevel{this, "Img_RankLevel"}, Img_Frame{this, "Img_Frame"};
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_RankLevel{this, "Txt_RankLevel"}, Txt_ItemName{this, "Tran_Names/Txt_ItemName"},
      Txt_PlayerName{this, "Tran_Names/Txt_PlayerName"}, Txt_Num{this, "Txt_Num"};

  void showIcon(ETopType type);
};
