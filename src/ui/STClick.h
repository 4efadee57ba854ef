#pragma once
// Lets taps on its object, the picture with which a guide covers the screen, through to the control below.
#include "engine/component.h"
#include "engine/ui/pointer_event.h"

class STClick : public Component, public ui::PointerHandler {
public:
  bool handles(ui::PointerEvent::Kind kind) const override { return kind == ui::PointerEvent::Kind::Click; }
  void handle(ui::PointerEvent::Kind, const ui::PointerEvent& event) override { OnPointerClick(event); }

private:
  void OnPointerClick(const ui::PointerEvent& event);
  void PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind);
};
