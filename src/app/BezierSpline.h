#pragma once
// A smooth path of 3n + 1 control points, in the space of its object. The path passes through every third point.
#include <glm/vec3.hpp>
#include <vector>

#include "engine/node.h"

class BezierSpline : public Component {
public:
  std::vector<glm::vec3> points{{1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {4, 0, 0}};

  // World coordinates. t runs from 0 to 1 along the path; values outside are clamped.
  glm::vec3 GetPoint(float t) const;
  glm::vec3 GetDirection(float t) const;

protected:
  void copyFrom(const Component& other) override { points = static_cast<const BezierSpline&>(other).points; }

private:
  struct Place {
    const glm::vec3* corners;  // the four control points of the segment
    float t;
  };
  Place at(float t) const;
};
