#pragma once
// Runs `call` when the player taps a control in a row, and passes the row's node to `call`.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

struct TapRelay {
  PointerAction call;

  void bind(UIBase& row, Node& tapped) {
    row.setOnClick([this, &row](const ui::PointerEvent& event) { call(event, row.node()); }, tapped);
  }
};
