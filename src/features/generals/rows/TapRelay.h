#pragma once
// Hands the taps on a control of a row to whoever has filled the row last, with the row's own object.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"

struct TapRelay {
  PointerCallback call;

  void bind(UIBase& row, Node& tapped) {
    row.setOnClick(
        [this, &row](const ui::PointerEvent& event) {
          if (const auto told = call) told(event, row.node());
        },
        tapped);
  }
};
