#include "ui/SolBtnTag.h"

#include "app/CommonTool.h"
#include "ui/TextColorManager.h"

void SolBtnTag::SetData(std::string_view name) { CommonTool::SetString(*Txt_BtnText, name); }

void SolBtnTag::SetImgState(bool visible) {
  Img_BtnBg.setActive(visible);
  Txt_BtnText->setColor(TextColorManager::GetColorByIndex(visible ? 110 : 111));
}
