#pragma once
#include <glm/vec3.hpp>

#include "engine/node.h"

namespace world {

struct Ray {
  glm::vec3 from, along;  // `along` is the ray's direction; its length is 1
};

struct RayHit {
  glm::vec3 point, normal;
  float distance;
  Ref<Node> node;  // the object that the ray has hit
};

}  // namespace world
