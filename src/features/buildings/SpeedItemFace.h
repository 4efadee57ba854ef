#pragma once
// Item on the speed-up screen: icon, saved time, name and description.
#include "layouts/SpeedItemFace.h"

struct ConfigShopSpeedUp;

const ConfigShopSpeedUp* speedUpGoodsOf(std::int32_t item);  // null if the speed-up screen doesn't sell the item

class SpeedItemFace : public layout::SpeedItemFace<> {
public:
  void show(std::int32_t item);
};
