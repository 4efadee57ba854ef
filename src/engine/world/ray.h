#pragma once
#include <glm/vec3.hpp>

#include "engine/node.h"

namespace world {

struct Ray {
  glm::vec3 from, along;  // `along` has length 1
};

struct RayHit {
  glm::vec3 point, normal;
  float distance;
  Ref<Node> node;  // node of the collider
};

}  // namespace world
