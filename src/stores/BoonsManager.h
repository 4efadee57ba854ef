#pragma once
// State of Page_Boons, the screen with special offers. The state is kept when the screen closes.
#include "data/account.h"

struct BoonsManager {
  static BoonsManager& Instance() { return account<BoonsManager>(); }

  bool TimeLimitHaveDown = false;  // the player has claimed all gift bags of the timed offer
  DateTime TimeLimitOpen{0};       // when the timed offer began; TimeLimitHaveDown is reset when a new one begins
  bool ToTaltopDown = false;       // the player has bought all offers of the series in which each purchase unlocks the next one

  // Layout of the carousel that shows the monthly gift bags. `v` is 0 at the left end and 1 at the right end.
  float Width = 900, MaxScale = 1;
  float GetPosition(float v) const;
  float GetScale(float v) const;  // size of a bag: largest in the middle, 0 at the right end
};
