#pragma once
// Awards side by side; more than fit are scrolled to. Its layout is RewardStrip.
#include <span>

#include "protocol/core/ItemRecords.h"
#include "ui/Rows.h"
#include "ui/SolAwordItem.h"

class RewardStrip : public UIBase {
public:
  // Those that are among `certain`, too, are marked as sure to be won.
  void show(std::span<const CLS_AwardItem> awards, std::span<const CLS_AwardItem> certain = {});

private:
  RowTemplate<SolAwordItem> Sol_Award{this, "Tran_Item/Sol_Award"};
  Rows<SolAwordItem> cells_{Sol_Award};
};
