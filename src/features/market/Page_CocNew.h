#pragma once
// The trading house: what others sell, what the player sells, and what came of it.
#include "features/market/CocBuyFace.h"
#include "features/market/CocSellFace.h"
#include "features/market/SolTransctionDes.h"

class Page_CocNew : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  Tran Tran_Back{this, "Tran_Back"};
  Toggle Btn_BuyFace{this, "Tran_Tabs/Btn_BuyFace"}, Btn_SellFace{this, "Tran_Tabs/Btn_SellFace"},
      Btn_Des{this, "Tran_Tabs/Btn_Des"};
  Control<CocBuyFace> Tran_BuyFace{this, "Tran_BuyFace"};
  Control<CocSellFace> Tran_SellFace{this, "Tran_SellFace"};

  Tran Tran_TransactionDes{this, "Tran_TransactionDes"};
  Toggle Img_BuyDes{this, "Tran_TransactionDes/Tran_Kinds/Img_BuyDes"},
      Img_SellDes{this, "Tran_TransactionDes/Tran_Kinds/Img_SellDes"};
  Tran Tran_TranscationScrollView{this, "Tran_TransactionDes/Tran_TranscationScrollView"};
  RowTemplate<SolTransctionDes> Sol_TransctionDes{this, "Tran_TransactionDes/Tran_TranscationScrollView/Sol_TransctionDes"};
  Text Txt_TranstionText{this, "Tran_TransactionDes/Txt_TranstionText"};  // nothing yet
  ScrollList<SolTransctionDes> trades_{*this, Tran_TranscationScrollView, Sol_TransctionDes};

  void showTab(const Toggle& tab);
  void BuyTransctionDesOnClick();
  void requestLog(EAuctionLogType type);
  void showLog(const Payload& trades);
};
