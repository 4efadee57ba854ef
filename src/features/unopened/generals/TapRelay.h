#pragma once
// Forwards taps on a control in a row to the callback that was set last, with the row's node.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

struct TapRelay {
  PointerAction call;

  void bind(UIBase& row, Node& tapped) {
    row.setOnClick([this, &row](const ui::PointerEvent& event) { call(event, row.node()); }, tapped);
  }
};
