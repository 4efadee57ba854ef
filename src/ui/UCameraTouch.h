#pragma once
// Controls the camera of a scene by touch: one finger moves the camera, and a tap picks an object. If input().multiTouch is on,
// the player can also zoom with two fingers or the mouse wheel. The camera's node also needs the component UCamera.
#include "engine/node.h"
#include "engine/signal.h"
#include "engine/world/ray.h"

class UCameraTouch : public Behaviour {
public:
  static UCameraTouch* main();  // the UCameraTouch of the main camera; null if there is none

  Signal<const world::RayHit&> OnPickItem;
  Signal<> OnMove;  // runs when a finger that touches the world moves or is lifted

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

  void zoom(float spread);  // `spread`: how far two fingers have moved apart, as a fraction of the screen's size
  void GesMove(glm::vec2 offset);
  void GestureTap(float distance);
};
