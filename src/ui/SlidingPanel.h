#pragma once
// A panel with a handle. Call slide() when the player taps the handle: the panel slides in or out, then the arrow on the handle
// turns around.
#include "ui/UIBase.h"

struct SlidingPanel {
  const ControlBase &panel, &shown, &hidden;
  const Image& handle;
  const ControlBase& arrow;

  void place(bool out) const;  // moves the panel without an animation
  void slide(Scope& scope, bool out) const;
};
