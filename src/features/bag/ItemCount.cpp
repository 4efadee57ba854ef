/*
 * Lets the player pick a count with a slider or the two step buttons. open() prepares the dialog
 * for one item and stores the callback, and each change of the slider passes through showCount().
 * The OK button hands over the count but leaves the dialog open, so closing it is up to the owner.
 */
#include "features/bag/ItemCount.h"

#include "data/tables/items.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void ItemCount::OnLoadedUIObj() {
  close();
  Sld_count->setWhole(true);
  Sld_count->changed.add(scope(), [this](float) { showCount(); });
  setOnClick([this] { Sld_count->setValue(Sld_count->value() - 1); }, Btn_less);
  setOnClick([this] { Sld_count->setValue(Sld_count->value() + 1); }, Btn_more);
  setOnClick([this] { close(); }, Btn_cancel);
  setOnClick([this] { chosen_(count()); }, Btn_sure);
}

void ItemCount::rename(const char* count, const char* sure, const char* cancel) const {
  Sld_count.node().name = count;
  Btn_sure.node().name = sure;
  Btn_cancel.node().name = cancel;
}

void ItemCount::open(const char* action, const CLS_ItemInfo& item, std::function<void(int)> chosen, std::optional<int> price) {
  constexpr int most = 100;  // largest number of items that can be used or sold at once
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  // Leaves before anything is changed, so an unknown item doesn't open the dialog.
  if (!row) return;
  chosen_ = std::move(chosen);
  price_ = price;
  Txt_title.say(action);
  Txt_sure.say(action);
  Img_border.show(UIDataManager::mItemQuality(row->Quality));
  MainManager::LoadSprite().setImageSprite(*Img_icon, row->Icon);
  Txt_name.say(row->Name);
  Txt_name->setColor(TextColorManager::GetColorByQuality(row->Quality));
  Txt_lv.say("LangIns_227", row->Level);
  Txt_count.say("LangIns_20190628_004", item.Count);
  Txt_sold_total_price.setActive(price.has_value());
  // The range ends at the smaller of stock and limit: 30 items allow 30, 250 allow 100.
  Sld_count->setRange(1, float(std::min(item.Count, most)));
  Sld_count->setValue(1);
  // Called directly, so that the texts fit the new item even if the slider already stood at 1.
  showCount();
  mUIShowObj->setActive(true);
}

void ItemCount::showCount() {
  Txt_handle_num.show(count());
  // The total is count times unit price: 3 items at 200 give 600.
  if (price_) Txt_sold_total_price.say("Bag_totalPrice", count() * *price_);
}
