#pragma once
// An action of a finger or the mouse on a UI object.
#include <glm/vec2.hpp>

#include "engine/node.h"

namespace ui {

struct PointerEvent {
  enum class Kind { Enter, Exit, Down, Up, Click, BeginDrag, Drag, EndDrag, Drop, Select, UpdateSelected, Deselect };

  int finger = 0;
  // In screen pixels from the bottom left. `delta`: movement since the last frame.
  glm::vec2 position{0}, pressPosition{0}, delta{0};
  Ref<Node> pressed;  // the object that received the event Down
  Ref<Node> dragged;  // the object that is being dragged
  Ref<Node> over;     // the frontmost element under the finger now
};

// Base class of components that handle pointer events. An event goes to the touched element if it has a component for this
// kind of event, otherwise to its nearest parent that has one.
class PointerHandler {
public:
  virtual ~PointerHandler() = default;
  virtual bool handles(PointerEvent::Kind kind) const = 0;
  virtual void handle(PointerEvent::Kind kind, const PointerEvent& event) = 0;
};

}  // namespace ui
