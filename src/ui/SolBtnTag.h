#pragma once
// A tab button.
#include "ui/UIBase.h"

class SolBtnTag : public UIBase {
public:
  void SetData(std::string_view name);  // `name`: a text key
  void SetImgState(bool visible);       // true marks the tab as chosen

  Image Img_Tag{this, "Img_Tag"};  // receives the taps

private:
  Image Img_BtnBg{this, "Img_Tag/Img_BtnBg"};
  Text Txt_BtnText{this, "Img_Tag/Txt_BtnText"};
};
