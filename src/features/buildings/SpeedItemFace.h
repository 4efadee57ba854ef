#pragma once
// An item of the speed-up screen: its picture with the time that it saves, its name, and what it does.
#include "layouts/SpeedItemFace.h"

struct ConfigShopSpeedUp;

const ConfigShopSpeedUp* speedUpGoodsOf(std::int32_t item);  // none: it isn't sold there

class SpeedItemFace : public layout::SpeedItemFace<> {
public:
  void show(std::int32_t item);
};
