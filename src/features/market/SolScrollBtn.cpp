/*
 * Draws a category button in one of two styles: hierarchy 0 uses the first background and text,
 * deeper levels use the second.
 */
#include "features/market/SolScrollBtn.h"

#include "data/LanguageManager.h"
#include "ui/TextColorManager.h"

void SolScrollBtn::SetBtnInfo(const CocBtnData& category, bool chosen) {
  const bool top = category.mHierarchy == 0;
  Img_Bg1.setActive(top && chosen);
  Img_Bg2.setActive(!top && chosen);
  // Both texts are filled but only one is visible. The other must be hidden explicitly because a
  // button can be reused for another level.
  for (const auto* text : {&Txt_ItemText1, &Txt_ItemText2}) {
    text->setActive((text == &Txt_ItemText1) == top);
    (*text)->setText(LanguageManager::GetTextByKey(category.mTitle));
    (*text)->setColor(TextColorManager::GetColorByIndex(chosen ? textColor::white : textColor::gray));
  }
}
