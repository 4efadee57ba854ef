#pragma once
// An item that the speed-up screen offers: to be used where the player holds some, else to be bought.
#include "features/buildings/SpeedItemFace.h"
#include "protocol/core/ItemRecords.h"

class SolGeneralSpeedResItem : public UIBase {
public:
  void SetData(const CLS_ShopGoodsInfo& data);

  Button Btn_use{this, "Btn_use"}, Btn_Batchuse{this, "Btn_Batchuse"}, Btn_buyAndUse{this, "Btn_buyAndUse"};
  CLS_ShopGoodsInfo CurData;

private:
  Control<SpeedItemFace> face_{this, "SpeedItemFace"};
  Text Txt_Itemcount{this, "Txt_Itemcount"};
  Image Img_jingbi{this, "Img_jingbi"};
  Text Txt_Showyuanbao1{this, "Img_jingbi/Txt_Showyuanbao1"};
  Text Txt_GeneralSpeedResLimit{this, "Txt_GeneralSpeedResLimit"};  // how many can be bought today
};
