#pragma once
// One of the player's last battles in the drill hall.
#include "protocol/world/Theater.h"
#include "ui/UIBase.h"

class SolPlayerReport : public UIBase {
public:
  void Init(const CLS_TheaterReport& info);

private:
  Tran Tran_backwin{this, "Tran_backwin"}, Tran_backloss{this, "Tran_backloss"};  // each with its word
  Image Img_Icon_Player{this, "Img_Icon_Player"};
  Text Txt_ItemName_Player{this, "Txt_ItemName_Player"}, Txt_ItemName_Grid{this, "Txt_ItemName_Grid"};
  Text Txt_TypeofMoshi{this, "Txt_TypeofMoshi"}, Txt_PlayerScor{this, "Txt_PlayerScor"};
  Image Img_UporUp{this, "Img_UporUp"}, Img_UporDown{this, "Img_UporDown"};
};
