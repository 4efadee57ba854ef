#pragma once
// The mouse's wheel, which no phone has: it scrolls the list that it is over. Over the world it is for whoever asks.
#include "engine/ui/scroll_view.h"

namespace ui {

class Wheel {
public:
  void turn(Node* over, float notches);   // away from the player; over none: over the world
  float ofWorld() const { return now_; }  // in this frame

  void beginFrame();

private:
  Ref<ScrollView> list_;
  float left_ = 0;            // points that it has still to move, towards its start
  float now_ = 0, next_ = 0;  // notches over the world
};

Wheel& wheel();

}  // namespace ui
