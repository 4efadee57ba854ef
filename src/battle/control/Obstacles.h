#pragma once
// Obstacles on the field, and paths around them.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

class Obstacles {
public:
  void survey();  // call when the scene has loaded, before armies enter

  glm::vec3 nearestFree(glm::vec3 point) const;
  glm::vec3 firstStep(glm::vec3 from, glm::vec3 to) const;  // next point of the path: the goal, or a corner before it

private:
  std::vector<bool> taken_;  // per cell, row by row; empty if there are no obstacles

  bool isTaken(glm::vec3 point) const;
  bool isClear(glm::vec3 from, glm::vec3 to) const;
  std::vector<int> way(int from,
                       int to) const;  // cells of the path from the goal backwards, without the start; empty if there is no path
};
