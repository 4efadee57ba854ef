#pragma once
// A panel that slides in and out when the player taps its handle. Each time, the arrow on the handle turns around.
#include "ui/UIBase.h"

struct SlidingPanel {
  const ControlBase &panel, &shown, &hidden;
  const Image& handle;
  const ControlBase& arrow;

  void place(bool out) const;  // moves the panel without an animation
  void slide(Scope& scope, bool out) const;
};
