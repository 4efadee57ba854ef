#pragma once
// What a finger does to an interface object.
#include <glm/vec2.hpp>

#include "engine/node.h"

namespace ui {

struct PointerEvent {
  enum class Kind { Enter, Exit, Down, Up, Click, BeginDrag, Drag, EndDrag, Drop, Select, UpdateSelected, Deselect };

  int finger = 0;
  glm::vec2 position{0}, pressPosition{0}, delta{0};  // raw pixels, origin bottom left
  Ref<Node> pressed;                                  // the object that was told of the press
  Ref<Node> dragged;                                  // the object that is being dragged
  Ref<Node> over;                                     // the frontmost element under the finger now
};

// Components that take pointer events. Each kind of event goes to the nearest object, from the element that was hit
// upwards, with a component that handles this kind; nothing above it hears of it.
class PointerHandler {
public:
  virtual ~PointerHandler() = default;
  virtual bool handles(PointerEvent::Kind kind) const = 0;
  virtual void handle(PointerEvent::Kind kind, const PointerEvent& event) = 0;
};

}  // namespace ui
