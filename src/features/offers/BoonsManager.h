#pragma once
// What the offers screen knows of its offers before it asks for them.
#include "data/account.h"

struct BoonsManager {
  static BoonsManager& Instance() { return account<BoonsManager>(); }

  bool TimeLimitHaveDown = false;  // all days of the timed bag are completed
  bool ToTaltopDown = false;       // all steps of the cumulative recharge are reached
};
