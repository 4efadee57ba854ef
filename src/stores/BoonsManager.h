#pragma once
// State of the offers screen. It stays stored when the screen closes, so the screen can use it before the server answers.
#include "data/account.h"

struct BoonsManager {
  static BoonsManager& Instance() { return account<BoonsManager>(); }

  bool TimeLimitHaveDown = false;  // all bags of the timed offer are claimed
  DateTime TimeLimitOpen{0};       // start of the timed offer; a new start resets TimeLimitHaveDown
  bool ToTaltopDown = false;       // the player has bought all offers that must be bought one after another

  // Layout of the carousel that shows the monthly gift bags. `v` is 0 at the left end and 1 at the right end.
  float Width = 900, MaxScale = 1;
  float GetPosition(float v) const;
  float GetScale(float v) const;  // size of a bag: largest in the middle, 0 at the right end
};
