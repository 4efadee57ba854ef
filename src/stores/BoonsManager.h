#pragma once
// State of the offers screen that it needs before its first answer from the server.
#include "data/account.h"

struct BoonsManager {
  static BoonsManager& Instance() { return account<BoonsManager>(); }

  bool TimeLimitHaveDown = false;  // all bags of the timed offer are claimed
  DateTime TimeLimitOpen{0};       // start of the timed offer that TimeLimitHaveDown belongs to
  bool ToTaltopDown = false;       // all steps of the cumulative purchases are bought

  // Layout of the carousel of monthly bags. `v` is 0 at its left end and 1 at its right end.
  float Width = 900, MaxScale = 1;
  float GetPosition(float v) const;
  float GetScale(float v) const;  // largest in the middle, 0 beyond the right end
};
