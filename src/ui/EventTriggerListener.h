#pragma once
// Receives all pointer events of its node. Lifting the finger after a drag doesn't count as a click.
#include "engine/ui/pointer_target.h"

class Node;

class EventTriggerListener : public ui::PointerTarget {
public:
  static EventTriggerListener& Get(Node& node);  // adds the component if needed

  void handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) override;
  void SetIsDragging(bool dragging) { IsDraging = dragging; }

private:
  bool IsDraging = false;
};
