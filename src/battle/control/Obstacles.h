#pragma once
// What stands on the field, and the ways around it.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <vector>

class Obstacles {
public:
  void survey();  // once the scene stands, and before armies do

  glm::vec3 nearestFree(glm::vec3 point) const;
  glm::vec3 firstStep(glm::vec3 from, glm::vec3 to) const;  // where to go first: straight there, or to the next corner

private:
  std::vector<bool> taken_;  // by cell, row after row; empty: nothing stands anywhere

  bool isTaken(glm::vec3 point) const;
  bool isClear(glm::vec3 from, glm::vec3 to) const;
  std::vector<int> way(int from, int to) const;  // cells, the last first; empty: there is none
};
