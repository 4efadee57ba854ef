#pragma once
// A small tip that stands beside an item's icon, on the side where there is room. Its owner shows and hides it.
#include "ui/UIBase.h"

class Com_PropIcon;

class Com_PropTips : public UIBase {
public:
  void SetTipsInfo(std::int32_t id, const Com_PropIcon& item);

private:
  Image Img_TipsBg{this, "Img_TipsBg"};
  Image Img_Frame{this, "Img_TipsBg/Img_Frame"}, Img_Iocn{this, "Img_TipsBg/Img_Frame/Img_Iocn"};
  Text Txt_Name{this, "Img_TipsBg/Txt_Name"}, Txt_Lv{this, "Img_TipsBg/Txt_Lv"};
  Text Txt_Describe{this, "Img_TipsBg/Txt_Describe"}, Txt_Introduce{this, "Img_TipsBg/Txt_Introduce"};

  void SetTipsPos(const Com_PropIcon& item);
};
