#pragma once
// What the player bought or sold in the trading house.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolTransctionDes : public layout::SolTransctionDes<> {
public:
  void SetItemInfo(const CLS_AuctionLog& trade, UIBase& screen);

private:
  GoodsIcon icon_;
};
