#pragma once
// Draws a line between two points of the world: stretches the child node "Line", a box of size 1. Nothing uses this class yet.
#include <glm/geometric.hpp>

#include "engine/node.h"
#include "engine/rotation.h"

class LineRender : public Component {
public:
  void SetGenericAndEndPos(glm::vec3 genericPoint, glm::vec3 endPoint) const {
    constexpr float width = 0.75f;
    Node* const line = node().child("Line");
    if (!line || genericPoint == endPoint) return;
    line->setWorldPosition((genericPoint + endPoint) / 2.f);
    line->setWorldRotation(rotation::looking(endPoint - genericPoint));
    line->setScale({width, width, glm::distance(genericPoint, endPoint)});
    line->setActive(true);
  }
};
