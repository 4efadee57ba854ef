#pragma once
// List cell for an item on sale in the shop.
#include "layouts/Page_Shop.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class Com_PropIcon;
struct CLS_ShopGoodsInfo;

class Solitem : public layout::Solitem<> {
public:
  void RefreshItemGoods(const CLS_ShopGoodsInfo& goods, UIBase& screen);
  void SetSelect(bool selected) { Img_goosSelect.setActive(selected); }

  RowAction<> onTap{this};

private:
  Ref<Com_PropIcon> propIcon;
};
