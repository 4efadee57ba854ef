#pragma once
// What another player asks for such goods.
#include "features/market/GoodsIcon.h"
#include "layouts/Page_CocNew.h"

class SolShellDesGoods : public layout::SolShellDesGoods<> {
public:
  void SetShellDesGoods(const CocInfo& info, UIBase& screen);

private:
  GoodsIcon icon_;
};
