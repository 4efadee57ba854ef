#include "ui/Com_DecContEle.h"

#include "app/CommonTool.h"

void Com_DecContEle::AddText(std::string_view titleName, std::string_view content) {
  AddText(content);
  Tran_Title.setActive(true);
  CommonTool::SetString(*Txt_titleName, titleName);
}

void Com_DecContEle::AddText(std::string_view content) {
  Tran_Title.setActive(false);
  CommonTool::SetString(*Txt_Dec, content);
}
