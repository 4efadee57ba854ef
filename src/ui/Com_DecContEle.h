#pragma once
// A part of a tip's text, with a title or without. It is as high as its text.
#include "ui/UIBase.h"

class Com_DecContEle : public UIBase {
public:
  void AddText(std::string_view titleName, std::string_view content);  // keys or texts
  void AddText(std::string_view content);

private:
  Tran Tran_Title{this, "Tran_Title"};
  Text Txt_titleName{this, "Tran_Title/Txt_titleName"};
  Text Txt_Dec{this, "Txt_Dec"};
};
