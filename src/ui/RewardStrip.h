#pragma once
// A row of awards. The player can scroll the row if the awards don't fit.
#include "layouts/RewardStrip.h"

class RewardStrip : public layout::RewardStrip<> {
public:
  // Marks the awards that are also in `guaranteed`.
  void show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> guaranteed = {});
};
