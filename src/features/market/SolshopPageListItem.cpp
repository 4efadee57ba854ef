/*
 * Writes the page's name into both texts of the tab.
 */
#include "features/market/SolshopPageListItem.h"

#include "data/ShopData.h"
#include "protocol/economy/Shop.h"

void SolshopPageListItem::RefreshItem(const CLS_ShopPageInfo& page) {
  for (const auto* name : {&Txt_pageName, &Txt_pageName2}) (*name)->setText(ShopData::getPageNameByID(page.Id));
}
