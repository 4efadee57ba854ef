#pragma once
// Hands the taps on a control of a row to whoever has filled the row last, with the row's own object.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

struct TapRelay {
  PointerAction call;

  void bind(UIBase& row, Node& tapped) {
    row.setOnClick([this, &row](const ui::PointerEvent& event) { call(event, row.node()); }, tapped);
  }
};
