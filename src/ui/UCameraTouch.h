#pragma once
// What fingers do to the camera of a city or map: one moves the ground under it, two bring it nearer or take it away, and a
// tap picks what stands there; where two fingers count, the wheel does as they do. It lies beside the camera, a UCamera and a
// Gesture.
#include "engine/node.h"
#include "engine/signal.h"
#include "engine/world/ray.h"

class UCameraTouch : public Behaviour {
public:
  static UCameraTouch* main();  // of the main camera; none where that isn't moved by hand

  Signal<const world::RayHit&> OnPickItem;
  Signal<> OnMove;  // fingers move the camera

  bool AllowPan = true, PanBreaksFollow = true;
  float PanSpeed = 50, ZoomSpeed = 500;

  bool Enable() const { return enable; }
  void setEnable(bool value) { enable = AllowPan = value; }

protected:
  void onStart() override;
  void onUpdate() override;

private:
  bool enable = true, inPinching = false;
  float pinchDistance = 0;  // between two fingers, when they began

  void zoom(float spread);  // of two fingers, in parts of the screen
  void GesMove(glm::vec2 offset);
  void GestureTap(float distance);
};
