/*
 * Fills a shop cell from the goods' configuration row, which must exist. The price already
 * includes the discount.
 */
#include "features/market/Solitem.h"

#include "data/ConfigUtil.h"
#include "data/ShopData.h"
#include "data/tables/market.h"
#include "engine/format.h"
#include "ui/Com_PropIcon.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

void Solitem::RefreshItemGoods(const CLS_ShopGoodsInfo& goods, UIBase& screen) {
  const auto& row = *ConfigUtil::mConfigShopGoodsData[goods.Id];
  Txt_name.show(ShopData::getItemNameByShopID(goods.Id));
  UIDataManager::SetIconByMoneyType(*Img_MoneyType, EAwardType(row.MoneyType));
  const bool reduced = row.Discount < 100;
  Txt_costNum.show(formatText("{0:0.##}", ShopData::getItemSalePriceByShopID(goods.Id)));
  Img_sale.setActive(reduced);
  // The label gives the price in tenths of the full price: a Discount of 85 shows 8.5. Dividing as
  // float keeps the decimal.
  Txt_salePrecent.show(numberText(float(row.Discount) / 10));

  // Created once and then reused, since a cell is refilled for different goods.
  if (!propIcon) propIcon = MainManager::UI().createUI<Com_PropIcon>(screen, Img_icon.node());
  propIcon->SetIcon(row.ConfigId, EAwardType(row.Type), Com_PropIcon::ClickType::None, row.Count);
}
