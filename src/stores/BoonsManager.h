#pragma once
// What the offers screen knows before it asks for its offers.
#include "data/account.h"

struct BoonsManager {
  static BoonsManager& Instance() { return account<BoonsManager>(); }

  bool TimeLimitHaveDown = false;  // all bags of the timed offer are claimed,
  DateTime TimeLimitOpen{0};       // in the run that began then
  bool ToTaltopDown = false;       // all steps of the cumulative purchases are bought

  // The carousel of monthly bags: 0 is its left end, 1 its right one.
  float Width = 900, MaxScale = 1;
  float GetPosition(float v) const;
  float GetScale(float v) const;  // largest in the middle, nothing beyond the right end
};
