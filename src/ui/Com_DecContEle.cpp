/*
 * Fills a text block; the version with a title sets the content first, because that step hides the
 * title.
 */
#include "ui/Com_DecContEle.h"

void Com_DecContEle::AddText(std::string_view titleName, std::string_view content) {
  AddText(content);
  Tran_Title.setActive(true);
  Txt_titleName.say(titleName);
}

void Com_DecContEle::AddText(std::string_view content) {
  Tran_Title.setActive(false);
  Txt_Dec.say(content);
}
