#pragma once
// Obstacles on the field, and paths around them.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

class Obstacles {
public:
  void survey();  // finds the obstacles; call when the scene has loaded, before armies enter

  glm::vec3 nearestFree(glm::vec3 point) const;
  glm::vec3 firstStep(glm::vec3 from, glm::vec3 to) const;  // next point on the way to `to`

private:
  std::vector<bool> blocked_;  // true for cells with an obstacle, row by row; empty before survey()

  bool isBlocked(glm::vec3 point) const;
  bool isClear(glm::vec3 from, glm::vec3 to) const;
  // Returns the cells of the path in reverse order, without the start. Returns an empty list if there is no path.
  std::vector<int> findPath(int from, int to) const;
};
