#pragma once
// Takes the player to where something happens.
#include <glm/vec3.hpp>

class BattleCameraSys {
public:
  bool isRuned = false;  // the way to a threatened camp has been shown
  void JumpToPoint(glm::vec3 targetPos);
};
