#pragma once
// What one finger does on the world: it ignores touches that begin on the interface. Whoever listens to it runs it, once
// in a frame.
#include <cstdint>
#include <glm/vec2.hpp>

#include "engine/component.h"
#include "engine/signal.h"

class Gesture : public Component {
public:
  // In raw pixels, as the screen's density doesn't count for them.
  Signal<> OnGestureBegin, OnGestureEnd;
  Signal<float> OnGestureTap;                  // how far it has moved all the same
  Signal<glm::vec2> OnGestureMove;             // since the last move
  Signal<glm::vec2, glm::vec2> OnGestureDrag;  // where it is, and how far from its beginning
  Signal<double, float> OnGestureSwipe;        // the direction as on a compass, and the distance

  void _update();

  glm::vec2 LastPoint() const { return lastPoint; }
  glm::vec2 BeginPoint() const { return beginPoint; }
  double GetGestureDuration() const;  // real seconds

private:
  bool IsTouchUI = true;    // it has begun on the interface, or unseen
  bool alone_ = true;       // no other finger has joined it
  std::uint64_t seen_ = 0;  // the frame it was last run in
  glm::vec2 beginPoint{0}, lastPoint{0};
  double timeBegin = 0;

  bool CheckTouchUI() const;
  bool CheckIsIgnoreTargetUI() const;
  void HandleTouchBegin(glm::vec2 position);
  void HandleTouchMove(glm::vec2 position);
  void HandleTouchEnd(glm::vec2 position);
  void tell(glm::vec2 position);
};
