#pragma once
// What repairing a wall or building its works takes of one thing. A tap on its icon tells what it is.
#include "layouts/SolCostItem.h"
#include "protocol/core/ItemRecords.h"

class Com_PropIcon;

class SolCostItem : public layout::SolCostItem<> {
public:
  void SetData(EAwardType type, std::int32_t id, const std::string& amount);

private:
  Ref<Com_PropIcon> icon_;
};
