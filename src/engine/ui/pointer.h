#pragma once
// Follows one finger or the mouse from press to release, and sends events to the UI objects that are touched.
#include <vector>

#include "engine/touch.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Pointer {
public:
  explicit Pointer(int finger) { event_.finger = finger; }

  int finger() const { return event_.finger; }
  bool overInterface() const { return bool(event_.over); }
  bool tooEarly() const { return tooEarly_; }  // true: the touch can only begin a drag (ui/second_tap.h)
  void follow(const Touch& touch);

private:
  using Kind = PointerEvent::Kind;

  // distance in UI points that a finger must move before a drag begins
  static constexpr float dragDistance = 10;

  PointerEvent event_;
  // `entered_`: the object that has received the event Enter. `clicked_`: the object to click when the finger is released.
  // `dragTarget_`: the object to drag if the finger moves.
  Ref<Node> entered_, clicked_, dragTarget_;
  bool tooEarly_ = false;

  void press();
  void move();
  void release(bool cancelled);
  void hover();
  void tell(const Ref<Node>& node, Kind kind);
};

// Returns the nearest object that handles events of this kind: `hit` or one of its parents. Returns null if there is none.
Node* handlerOf(Node* hit, PointerEvent::Kind kind);
bool execute(Node& node, PointerEvent::Kind kind, const PointerEvent& event);

}  // namespace ui
