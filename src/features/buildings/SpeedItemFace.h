#pragma once
// An item of the speed-up screen: its picture with the time that it saves, its name, and what it does.
#include "ui/UIBase.h"

struct ConfigShopSpeedUp;

const ConfigShopSpeedUp* speedUpGoodsOf(std::int32_t item);  // none: it isn't sold there

class SpeedItemFace : public UIBase {
public:
  void show(std::int32_t item);

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_time{this, "Txt_time"}, Txt_Itemname{this, "Txt_Itemname"}, Txt_Des{this, "Txt_Des"};
};
