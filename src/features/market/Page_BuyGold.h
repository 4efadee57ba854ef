#pragma once
// Screen where the player buys gold and pays with ingots, at a fixed price.
#include "layouts/Page_BuyGold.h"
#include "protocol/economy/Shop.h"

class Page_BuyGold : public layout::Page_BuyGold<> {
protected:
  void OnLoadedUIObj() override;

private:
  void UpDateInfo();
  void SetNeedMateraildata();
  void Btn_BuyClick();
  void ReceiveBuyGold(const G2C_Buy_Gold& bought);
};
