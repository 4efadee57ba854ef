/*
 * Marks a tab as chosen with its background and white text instead of gray.
 */
#include "ui/SolBtnTag.h"

#include "ui/TextColorManager.h"

void SolBtnTag::SetData(std::string_view name) { Txt_BtnText.say(name); }

void SolBtnTag::SetImgState(bool visible) {
  Img_BtnBg.setActive(visible);
  Txt_BtnText->setColor(TextColorManager::GetColorByIndex(visible ? 110 : 111));
}
