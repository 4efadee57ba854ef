#pragma once
// Screen of the trading house, where players sell goods to each other. It has tabs for buying, for selling and for past trades.
#include "features/market/CocBuyFace.h"
#include "features/market/CocSellFace.h"
#include "features/market/SolTransctionDes.h"
#include "layouts/Page_CocNew.h"
#include "ui/Panels.h"

class Page_CocNew : public layout::Page_CocNew<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  const Panels panels_{&Tran_BuyFace, &Tran_SellFace, &Tran_TransactionDes};
  ScrollList<SolTransctionDes> trades_{*this, Tran_TranscationScrollView, Sol_TransctionDes};

  void showTab(const Toggle& tab);
  void BuyTransctionDesOnClick();
  void requestLog(EAuctionLogType type);
  void showLog(const Payload& trades);
};
