#pragma once
// Frame that a guide shows around a control. If the player taps the frame, the control behind it receives the tap.
#include "engine/component.h"
#include "engine/ui/pointer_event.h"

class STClick : public Component, public ui::PointerHandler {
public:
  bool handles(ui::PointerEvent::Kind kind) const override { return kind == ui::PointerEvent::Kind::Click; }
  void handle(ui::PointerEvent::Kind, const ui::PointerEvent& event) override { OnPointerClick(event); }

protected:
  virtual void tapped();  // runs before the control receives the tap
  virtual void passed();  // runs after the tap, even if no control has received it

private:
  void OnPointerClick(const ui::PointerEvent& event);
  void PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind);
};
