#pragma once
// Moves the camera to a point on the battlefield.
#include <glm/vec3.hpp>

class BattleCameraSys {
public:
  bool isRuned = false;  // true once the battle has shown the arrow to a threatened camp
  void JumpToPoint(glm::vec3 targetPos);
};
