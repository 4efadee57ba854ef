#pragma once
// A smooth path through the space of its object: 3n + 1 points, of which every third lies on it.
#include <glm/vec3.hpp>
#include <vector>

#include "engine/node.h"

class BezierSpline : public Component {
public:
  std::vector<glm::vec3> points{{1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {4, 0, 0}};

  // Along the path from 0 to 1; beyond that they stay at its ends. In the world.
  glm::vec3 GetPoint(float t) const;
  glm::vec3 GetDirection(float t) const;

protected:
  void copyFrom(const Component& other) override { points = static_cast<const BezierSpline&>(other).points; }

private:
  struct Place {
    const glm::vec3* corners;  // four: the segment
    float t;
  };
  Place at(float t) const;
};
