/*
 * Translates an item's table row into the texts, marks and buttons of the details panel. Only the
 * count comes from the player's item; the rest is read from the row.
 */
#include "features/bag/ItemDetails.h"

#include "app/Util.h"
#include "data/tables/items.h"
#include "ui/TextColorManager.h"

bool isPartOfBook(const ConfigItem& row) {
  return EUseEffect(row.UseEffect) == EUseEffect::主角技能书碎片 || EUseEffect(row.UseEffect) == EUseEffect::武将技能书碎片;
}

void ItemDetails::show(const CLS_ItemInfo& item, const ConfigItem& row) {
  const auto text = [](std::string_view key) { return LanguageManager::GetTextByKey(key); };
  // A price of 0 still counts as sellable; only a negative price hides the price and the sell
  // button.
  const bool isBound = row.CanTrade < 1, isSold = row.SellPrice >= 0;
  icon->SetIcon(row.Id, EAwardType::道具, Com_PropIcon::ClickType::None);
  icon->ShowBound(isBound);
  Txt_Info_Item_name.show(text(row.Name));
  Txt_Info_Item_name->setColor(TextColorManager::GetColorByQuality(row.Quality));
  Txt_info_item_num.show(item.Count);
  Txt_info_lv.show(row.Level);
  Txt_info_type.show(text(row.ItemType));
  Txt_des.show(text(row.Desc));
  Txt_property_des.show(text(row.Desc2));
  Img_property_line.setActive(!row.Desc2.empty());
  const auto note = isBound ? text("LangBag_06") : "";
  // An item that can't be sold gets a text saying more, with the note for bound items inserted;
  // that note is empty for tradable ones.
  Txt_special_quality.show(isSold ? note : Util::StringFormat("LangBag_13", note));
  Img_gold.setActive(isSold);
  Txt_gold_num.show(row.SellPrice);
  Btn_sold.setActive(isSold);
  Btn_use.setActive(row.CanUse != 0);
  // Book parts and items with CanUse 2 have a different button text from the rest.
  Txt_btn_use.show(text(isPartOfBook(row) || row.CanUse == 2 ? "LangBag_10" : "LangBag_09"));
}
