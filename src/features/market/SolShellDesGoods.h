#pragma once
// What another player asks for such goods.
#include "features/market/GoodsIcon.h"

class SolShellDesGoods : public UIBase {
public:
  void SetShellDesGoods(const CocInfo& info, UIBase& screen);

private:
  Tran Tran_ShellIconNow{this, "Tran_ShellIconNow"};
  Text Txt_ShellNameNow{this, "Txt_ShellNameNow"}, Txt_ShellNumNow{this, "Txt_ShellNumNow"};

  GoodsIcon icon_;
};
