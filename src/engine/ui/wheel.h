#pragma once
// The mouse wheel scrolls the list under the pointer. If the pointer is over the game world, notchesOverWorld() returns how far
// the wheel was turned, so that the camera can zoom.
#include "engine/ui/scroll_view.h"

namespace ui {

class Wheel {
public:
  // `over`: the UI object under the pointer, or null if the pointer is over the game world. `notches`: above 0 if the
  // wheel turns away from the player.
  void turn(Node* over, float notches);
  // Returns how many notches the wheel was turned in this frame while the pointer was over the game world.
  float notchesOverWorld() const { return now_; }

  void beginFrame();

private:
  Ref<ScrollView> list_;
  float left_ = 0;            // points that the list still has to scroll; above 0: towards its start
  float now_ = 0, next_ = 0;  // results of notchesOverWorld() for this frame, and for the next one
};

Wheel& wheel();

}  // namespace ui
