#pragma once
// Hears everything that pointers do to its object, and keeps it: no object above hears of any of it. At a release it is
// told up, click, then end-drag.
#include "engine/signal.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class PointerTarget : public Component, public PointerHandler {
public:
  using Event = Signal<const PointerEvent&>;
  Event enter, exit, down, up, click, beginDrag, drag, endDrag, drop;
  Event select, updateSelected, deselect;  // the object that was pressed last

  bool handles(PointerEvent::Kind) const override { return true; }
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override;
};

}  // namespace ui
