#pragma once
// Moves the camera to a point on the battlefield.
#include <glm/vec3.hpp>

class BattleCameraSys {
public:
  bool isRuned = false;  // true if the arrow that points to a threatened camp was already shown in this battle
  void JumpToPoint(glm::vec3 targetPos);
};
