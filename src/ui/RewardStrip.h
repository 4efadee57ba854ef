#pragma once
// Awards side by side; more than fit are scrolled to. Its layout is RewardStrip.
#include "ui/AwardIcons.h"

class RewardStrip : public UIBase {
public:
  // Those that are among `certain`, too, are marked as sure to be won.
  void show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> certain = {});

private:
  AwardIcons Tran_Item{this, "Tran_Item", "Sol_Award"};
};
