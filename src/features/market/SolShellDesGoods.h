#pragma once
// Row for another player's offer in the same category as the goods that the player wants to sell. He can compare the prices.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolShellDesGoods : public layout::SolShellDesGoods<> {
public:
  void SetShellDesGoods(const CocInfo& info, UIBase& screen);

private:
  GoodsIcon icon_;
};
