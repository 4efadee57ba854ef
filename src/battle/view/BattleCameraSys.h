#pragma once
// Moves the camera to an event on the field.
#include <glm/vec3.hpp>

class BattleCameraSys {
public:
  bool isRuned = false;  // the arrow to a threatened camp has been shown
  void JumpToPoint(glm::vec3 targetPos);
};
