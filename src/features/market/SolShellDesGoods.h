#pragma once
// Row for another player's offer. It has the same goods that the player wants to sell.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolShellDesGoods : public layout::SolShellDesGoods<> {
public:
  void SetShellDesGoods(const CocInfo& info, UIBase& screen);

private:
  GoodsIcon icon_;
};
