#pragma once
// The mouse wheel scrolls the list under the pointer. Over the world, a scene reads it with ofWorld().
#include "engine/ui/scroll_view.h"

namespace ui {

class Wheel {
public:
  void turn(Node* over, float notches);   // notches away from the player; `over` is null over the world
  float ofWorld() const { return now_; }  // notches over the world in this frame

  void beginFrame();

private:
  Ref<ScrollView> list_;
  float left_ = 0;            // points that the list still has to scroll, towards its start
  float now_ = 0, next_ = 0;  // notches over the world
};

Wheel& wheel();

}  // namespace ui
