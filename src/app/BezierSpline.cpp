/*
 * Turns a position on the whole path into one cubic curve and a position on it, then calculates a
 * world point or unit direction from its four control points.
 */
#include "app/BezierSpline.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "engine/world/authored.h"

static const world::Authored<BezierSpline> authored{"BezierSpline", {{"points", &BezierSpline::points}}};

BezierSpline::Place BezierSpline::at(float t) const {
  const int curves = int(points.size() - 1) / 3;
  const float along = std::clamp(t, 0.f, 1.f) * float(curves);
  // With 7 points and t = 1, `along` is 2, but the last curve is 1. The limit selects curve 1 at
  // its end, 2 - 1 = 1.
  const int curve = std::min(int(along), curves - 1);
  return {&points[std::size_t(curve) * 3], along - float(curve)};
}

glm::vec3 BezierSpline::GetPoint(float t) const {
  const auto [p, u] = at(t);
  const float v = 1 - u;
  return node().toWorld() * glm::vec4(v * v * v * p[0] + 3 * v * v * u * p[1] + 3 * v * u * u * p[2] + u * u * u * p[3], 1);
}

glm::vec3 BezierSpline::GetDirection(float t) const {
  const auto [p, u] = at(t);
  const float v = 1 - u;
  const auto along = v * v * (p[1] - p[0]) + 2 * v * u * (p[2] - p[1]) + u * u * (p[3] - p[2]);
  // The 0 keeps the node's position out of the direction.
  return glm::normalize(glm::vec3(node().toWorld() * glm::vec4(along, 0)));
}
