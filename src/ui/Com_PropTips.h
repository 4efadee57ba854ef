#pragma once
// A small tip beside an item's icon, on the side with more room. The screen that creates the tip also shows and hides it.
#include "layouts/Com_PropTips.h"

class Com_PropIcon;

class Com_PropTips : public layout::Com_PropTips<> {
public:
  void SetTipsInfo(std::int32_t id, const Com_PropIcon& item);

private:
  void SetTipsPos(const Com_PropIcon& item);
};
