#pragma once
// Controls the camera of a city or map by touch: one finger moves it, two fingers zoom, and a tap picks an object. If
// input().multiTouch is on, the mouse wheel zooms, too. Add this component to the camera's node, beside a UCamera and a Gesture.
#include "engine/node.h"
#include "engine/signal.h"
#include "engine/world/ray.h"

class UCameraTouch : public Behaviour {
public:
  static UCameraTouch* main();  // returns the main camera's component; null if the player can't move that camera

  Signal<const world::RayHit&> OnPickItem;
  Signal<> OnMove;  // runs while a finger moves over the world

  bool AllowPan = true, PanBreaksFollow = true;
  float PanSpeed = 50, ZoomSpeed = 500;

  bool Enable() const { return enable; }
  void setEnable(bool value) { enable = AllowPan = value; }

protected:
  void onStart() override;
  void onUpdate() override;

private:
  bool enable = true, inPinching = false;
  float pinchDistance = 0;  // distance between the two fingers when the pinch began

  void zoom(float spread);  // `spread`: how far two fingers have moved apart, as a share of the screen
  void GesMove(glm::vec2 offset);
  void GestureTap(float distance);
};
