#pragma once
// Offers all pointer events of its object as signals. The object's parents then don't receive these events. When the finger is
// released, `up` is called first, then `click`, then `endDrag`.
#include "engine/signal.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class PointerTarget : public Component, public PointerHandler {
public:
  using Event = Signal<const PointerEvent&>;
  Event enter, exit, down, up, click, beginDrag, drag, endDrag, drop;
  Event select, updateSelected, deselect;  // `updateSelected` is called in each frame while the object is selected

  bool handles(PointerEvent::Kind) const override { return true; }
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override;
};

}  // namespace ui
