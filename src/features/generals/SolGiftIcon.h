#pragma once
// Icon of a general's talent. A locked talent is grey and shows the advancement level that unlocks it.
#include "layouts/SolGiftIcon.h"
#include "ui/RowAction.h"

class SolGiftIcon : public layout::SolGiftIcon<> {
public:
  void InitData(int giftId, int warriorAdvanceLevel = 0, int unlockLevel = 0, std::function<void()> clicked = {});
  void Select(bool selected) { Img_Selected.setActive(selected); }

private:
  RowAction<> clicked_{this, Img_Icon};
};
