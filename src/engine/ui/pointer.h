#pragma once
// Follows one finger from its press to its release, and tells the interface objects what it does to them.
#include <vector>

#include "engine/touch.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Pointer {
public:
  explicit Pointer(int finger) { event_.finger = finger; }

  int finger() const { return event_.finger; }
  bool overInterface() const { return bool(event_.over); }
  void follow(const Touch& touch);

private:
  using Kind = PointerEvent::Kind;

  // A drag begins once the finger has moved this far, in raw pixels.
  static constexpr float dragDistance = 10;

  PointerEvent event_;
  Ref<Node> entered_, clicked_, toDrag_;  // who was told of entering; who gets the click; who would be dragged

  void press();
  void move();
  void release(bool cancelled);
  void hover();
  void tell(const Ref<Node>& node, Kind kind);
};

Node* handlerOf(Node* hit, PointerEvent::Kind kind);  // the nearest object, upwards, that takes such events
bool execute(Node& node, PointerEvent::Kind kind, const PointerEvent& event);

}  // namespace ui
