#pragma once
// A small tip beside an item's icon, with the item's name and description.
#include "layouts/Com_PropTips.h"

class Com_PropIcon;

class Com_PropTips : public layout::Com_PropTips<> {
public:
  void SetTipsInfo(std::int32_t id, const Com_PropIcon& item);

private:
  void SetTipsPos(const Com_PropIcon& item);
};
