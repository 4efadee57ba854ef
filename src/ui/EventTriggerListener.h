#pragma once
// Hears everything that pointers do to its node. A tap that ends a drag is no click.
#include "engine/ui/pointer_target.h"

class Node;

class EventTriggerListener : public ui::PointerTarget {
public:
  static EventTriggerListener& Get(Node& node);  // added where there is none

  void handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) override;
  void SetIsDragging(bool dragging) { IsDraging = dragging; }

private:
  bool IsDraging = false;
};
