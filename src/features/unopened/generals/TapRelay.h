#pragma once
// Runs a callback when a control in a row is tapped, and passes the row's node to it. The callback can be replaced.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

struct TapRelay {
  PointerAction call;

  void bind(UIBase& row, Node& tapped) {
    row.setOnClick([this, &row](const ui::PointerEvent& event) { call(event, row.node()); }, tapped);
  }
};
