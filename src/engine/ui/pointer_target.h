#pragma once
// Offers all pointer events of its object as signals. The object's parents then don't receive these events. A release sends up,
// click and end-drag, in this order.
#include "engine/signal.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class PointerTarget : public Component, public PointerHandler {
public:
  using Event = Signal<const PointerEvent&>;
  Event enter, exit, down, up, click, beginDrag, drag, endDrag, drop;
  Event select, updateSelected, deselect;  // for the object that was tapped last

  bool handles(PointerEvent::Kind) const override { return true; }
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override;
};

}  // namespace ui
