#pragma once
// A panel that slides between two places at a tap on its handle, whose arrow then turns round.
#include "ui/UIBase.h"

struct SlidingPanel {
  const ControlBase &panel, &shown, &hidden;
  const Image& handle;
  const ControlBase& arrow;

  void place(bool out) const;  // at once
  void slide(Scope& scope, bool out) const;
};
