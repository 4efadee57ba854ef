#pragma once
// Awards side by side; more than fit are scrolled to. Its layout is RewardStrip.
#include "layouts/RewardStrip.h"

class RewardStrip : public layout::RewardStrip<> {
public:
  // Those that are among `certain`, too, are marked as sure to be won.
  void show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> certain = {});
};
