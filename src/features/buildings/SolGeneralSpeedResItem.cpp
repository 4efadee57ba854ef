/*
 * Fills a row from the number of items owned and the shop's data. Single use needs one item, batch
 * use needs two, and buying is offered only if the player has none and the shop sells the item.
 */
#include "features/buildings/SolGeneralSpeedResItem.h"

#include "data/LanguageManager.h"
#include "data/tables/buildings.h"
#include "ui/item_looks.h"

void SolGeneralSpeedResItem::SetData(const CLS_ShopGoodsInfo& data) {
  CurData = data;
  face_->show(data.Id);
  Txt_Itemcount.show(LanguageManager::GetTextByKey("LangResourceUse_04") + std::to_string(data.Count));
  Btn_use.setActive(data.Count >= 1);
  Btn_Batchuse.setActive(data.Count >= 2);

  const auto* goods = speedUpGoodsOf(data.Id);
  const bool offered = data.Count < 1 && goods, canBuy = data.AmoutCanBuy >= 1;
  Btn_buyAndUse.setActive(offered);
  Img_jingbi.setActive(offered);
  Txt_GeneralSpeedResLimit.setActive(offered);
  // The lines below read `goods`, which is certain to exist only if the purchase is offered.
  if (!offered) return;
  Txt_Showyuanbao1.show(goods->Price);
  Txt_GeneralSpeedResLimit.show(
      fmt::format("<color=#{}>({}/{})</color>", canBuy ? "00ff00" : "ff0000", data.AmoutCanBuy, goods->DayBuyLimit));
  UIDataManager::SetButtonToGrey(*Btn_buyAndUse, ButtonType::yellow5, canBuy);
}
