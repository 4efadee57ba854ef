/*
 * Fills a row with award icons and marks those that the player is certain to get.
 */
#include "ui/RewardStrip.h"

#include <algorithm>

#include "ui/Com_PropIcon.h"

void RewardStrip::show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> guaranteed) {
  Tran_Item.show(awards);
  for (std::size_t i = 0; i < awards.size(); ++i) {
    const auto* icon = Tran_Item.cell(i).node().getBelow<Com_PropIcon>();
    if (!icon) continue;
    icon->Txt_haveName.say("Award_certain");
    icon->Img_haveto.node().changeRect([](Rect& rect) {  // moves the mark "guaranteed" to the top of the icon
      rect.anchorMin = rect.anchorMax = rect.pivot = {0.5f, 1};
      rect.anchoredPosition = {0, -4};
    });
    // Type, id and count must all match: if 5 pieces of an item are guaranteed, an award of 10
    // pieces stays unmarked.
    icon->Img_haveto.setActive(std::ranges::any_of(guaranteed, [&award = awards[i]](const CLS_AwardItem& sure) {
      return sure.Type == award.Type && sure.ConfigId == award.ConfigId && sure.Count == award.Count;
    }));
  }
}
