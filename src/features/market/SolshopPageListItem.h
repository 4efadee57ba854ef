#pragma once
// Tab for a page of the shop.
#include "layouts/Page_Shop.h"
#include "ui/RowAction.h"

struct CLS_ShopPageInfo;

class SolshopPageListItem : public layout::SolshopPageListItem<> {
public:
  void RefreshItem(const CLS_ShopPageInfo& page);
  void SetSelect(bool selected) { Img_pageSelect.setActive(selected); }

  RowAction<> onTap{this, Img_touch};
};
