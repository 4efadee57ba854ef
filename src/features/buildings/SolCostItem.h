#pragma once
// Row for a material that is needed to repair a wall or to build traps. A tap on the icon shows the material's description.
#include "layouts/SolCostItem.h"
#include "protocol/core/ItemRecords.h"

class Com_PropIcon;

class SolCostItem : public layout::SolCostItem<> {
public:
  void SetData(EAwardType type, std::int32_t id, const std::string& amount);

private:
  Ref<Com_PropIcon> icon_;
};
