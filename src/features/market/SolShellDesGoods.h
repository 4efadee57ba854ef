#pragma once
// Row for another player's offer in the category of the goods that the player is selling.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolShellDesGoods : public layout::SolShellDesGoods<> {
public:
  void SetShellDesGoods(const CocInfo& info, UIBase& screen);

private:
  GoodsIcon icon_;
};
