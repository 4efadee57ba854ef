#pragma once
// A path of n cubic Bézier curves, with 3n + 1 control points. The path passes through the first point and every third point
// after it. The points are relative to the node.
#include <glm/vec3.hpp>
#include <vector>

#include "engine/node.h"

class BezierSpline : public Component {
public:
  std::vector<glm::vec3> points{{1, 0, 0}, {2, 0, 0}, {3, 0, 0}, {4, 0, 0}};

  // The results are in world coordinates. `t` is the position along the path, from 0 to 1; other values are clamped.
  glm::vec3 GetPoint(float t) const;
  glm::vec3 GetDirection(float t) const;

protected:
  void copyFrom(const Component& other) override { points = static_cast<const BezierSpline&>(other).points; }

private:
  struct Place {
    const glm::vec3* corners;  // the first of the curve's four control points
    float t;
  };
  Place at(float t) const;
};
