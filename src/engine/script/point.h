#pragma once
// A place as scripts see it: a table of x, y and z.
#include <glm/vec3.hpp>

namespace script {

struct Point {
  float x{}, y{}, z{};

  static Point of(glm::vec3 place) { return {place.x, place.y, place.z}; }
  operator glm::vec3() const { return {x, y, z}; }
};

}  // namespace script
