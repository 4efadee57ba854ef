/*
 * Draws a chest according to whether its reward is locked, ready or taken, and places it along a
 * bar.
 */
#include "ui/SolChestBox.h"

#include "ui/TextColorManager.h"
#include "ui/wobble.h"

void SolChestBox::placeAt(float part) {
  node().changeRect([part](Rect& rect) {
    // Both anchors share one point, so the chest keeps its relative place at any bar width: 0.25
    // is a quarter along.
    rect.anchorMin = rect.anchorMax = {part, 0.5f};
    rect.anchoredPosition = {0, 0};
  });
}

void SolChestBox::show(std::string_view mark, EGetState state, Look look) {
  const bool ready = state == EGetState::可领取;
  Txt_AddChest_0.show(std::string(mark));
  Txt_AddChest_0->setColor(TextColorManager::GetColorByIndex(ready ? textColor::white : textColor::gray));
  Img_Chest_0.show(state == EGetState::已领取 ? look.opened : look.closed, false, state == EGetState::不可领取);
  Tran_Eff_0.setActive(ready);
  shakeWhile(ready, _shakeSequence, scope(), Img_Chest_0.node());
}
