#pragma once
// Recognises gestures of one finger in the 3D world, such as taps and swipes. Ignores touches that begin on the UI.
// While UCameraTouch is enabled, it calls _update() in each frame.
#include <cstdint>
#include <glm/vec2.hpp>

#include "engine/component.h"
#include "engine/signal.h"

class Gesture : public Component {
public:
  // Distances and positions are in pixels of the display.
  Signal<> OnGestureBegin, OnGestureEnd;
  Signal<float> OnGestureTap;                  // how far the finger has moved during the tap
  Signal<glm::vec2> OnGestureMove;             // how far the finger has moved since the last event
  Signal<glm::vec2, glm::vec2> OnGestureDrag;  // the position, and its offset from BeginPoint()
  Signal<double, float> OnGestureSwipe;        // the direction in degrees (0: up, 90: right), and the distance

  void _update();

  glm::vec2 LastPoint() const { return lastPoint; }
  glm::vec2 BeginPoint() const { return beginPoint; }
  double GetGestureDuration() const;  // seconds since the touch began

private:
  bool IsTouchUI = true;    // true: ignores the touch, because it began on the UI or while _update() wasn't called
  bool ignored_ = false;    // true: the touch came too early to be a tap (ui::SecondTap), and hasn't become a drag yet
  bool alone_ = true;       // no other finger has touched the screen during this touch
  std::uint64_t seen_ = 0;  // number of the frame in which _update() last ran
  glm::vec2 beginPoint{0}, lastPoint{0};
  double timeBegin = 0;

  bool CheckTouchUI() const;
  bool CheckIsIgnoreTargetUI() const;
  void HandleTouchBegin(glm::vec2 position);
  void HandleTouchMove(glm::vec2 position);
  void HandleTouchEnd(glm::vec2 position);
  void reportMove(glm::vec2 position);
};
