#pragma once
// A row of awards. The player can scroll the row if the awards don't fit.
#include "layouts/RewardStrip.h"

class RewardStrip : public layout::RewardStrip<> {
public:
  // Awards that are also in `certain` are marked as guaranteed.
  void show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> certain = {});
};
