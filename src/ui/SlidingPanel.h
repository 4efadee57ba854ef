#pragma once
// A panel that slides in and out when its handle is tapped. The arrow on the handle then points the other way.
#include "ui/UIBase.h"

struct SlidingPanel {
  const ControlBase &panel, &shown, &hidden;
  const Image& handle;
  const ControlBase& arrow;

  void place(bool out) const;  // moves the panel without an animation
  void slide(Scope& scope, bool out) const;
};
