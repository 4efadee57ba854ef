#pragma once
// What the player bought or sold in the trading house.
#include "features/market/GoodsIcon.h"

class SolTransctionDes : public UIBase {
public:
  void SetItemInfo(const CLS_AuctionLog& trade, UIBase& screen);

private:
  Tran Tran_TranDesIcon{this, "Tran_TranDesIcon"};
  Text Txt_TranDesName{this, "Txt_TranDesName"}, Txt_TranDesNum{this, "Txt_TranDesNum"};

  GoodsIcon icon_;
};
