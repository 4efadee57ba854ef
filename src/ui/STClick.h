#pragma once
// Lets taps on its object, the frame with which a guide points at a control, through to the control below.
#include "engine/component.h"
#include "engine/ui/pointer_event.h"

class STClick : public Component, public ui::PointerHandler {
public:
  bool handles(ui::PointerEvent::Kind kind) const override { return kind == ui::PointerEvent::Kind::Click; }
  void handle(ui::PointerEvent::Kind, const ui::PointerEvent& event) override { OnPointerClick(event); }

protected:
  virtual void tapped();  // before the control is told
  virtual void passed();  // after it; also where no control lay below, as over a building

private:
  void OnPointerClick(const ui::PointerEvent& event);
  void PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind);
};
