#pragma once
// Row for a past purchase or sale in the trading house.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolTransctionDes : public layout::SolTransctionDes<> {
public:
  void SetItemInfo(const CLS_AuctionLog& trade, UIBase& screen);

private:
  GoodsIcon icon_;
};
