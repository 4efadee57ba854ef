/*
 * Fills a pill icon and an attribute growth bar from the values that the caller passes in.
 */
#include "features/generals/SolAddAttributeProp.h"

#include "data/tables/items.h"
#include "engine/format.h"
#include "ui/item_looks.h"

void SolAddAttributeProp::SetAddAttributeProp(const CLS_ItemInfo& item, bool chosen, std::function<void()> clickItem) {
  ClickCurrItem = std::move(clickItem);
  Txt_AddAttributenNum.show(item.Count > 0 ? std::to_string(item.Count) : "");
  Tran_ChooseFrame.setActive(chosen);
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  // The count, selection frame and click action are set by now, so an unknown item id leaves just
  // the icon and quality frame as they were.
  if (!row) return;
  const bool none = item.Count < 1;
  Img_AddAttributeIcon.show(row->Icon, true, none);
  Img_AddAttributeFrame.show(UIDataManager::mItemQuality(row->Quality), true, none);
}

void SolGrowth::show(std::string_view name, float value, int limit) {
  Txt_GrowName.say(name);
  Txt_Grow.show(fmt::format("{} / {}", numberText(value), limit));
  // A limit of 0 or less gives an empty bar instead of a division by zero; 30 of 120 gives 0.25.
  Tran_GrowSlider->setValue(limit > 0 ? value / float(limit) : 0);
}
