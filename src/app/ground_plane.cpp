/*
 * Measures distances, turns nodes and places points on the x-z plane, keeping heights out of the
 * calculation where nodes walk. LookTarget() and StepTo() both rely on DistanceNoY(), and WalkTo()
 * runs them one after the other.
 */
#include "app/ground_plane.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>

#include "app/random.h"
#include "engine/node.h"

float Util::DistanceNoY(glm::vec3 src, glm::vec3 target) {
  return glm::distance(glm::vec2(src.x, src.z), glm::vec2(target.x, target.z));
}

void Util::LookTarget(Node& src, glm::vec3 pos) {
  const auto from = src.worldPosition();
  if (DistanceNoY(from, pos) <= 0.2f) return;
  // With x before z, atan2() gives the angle from the +z axis: a target straight along +x means 90
  // degrees.
  src.setWorldRotation(glm::angleAxis(std::atan2(pos.x - from.x, pos.z - from.z), glm::vec3(0, 1, 0)));
}

glm::vec3 Util::StepTo(glm::vec3 from, glm::vec3 to, float step) {
  const float distance = DistanceNoY(from, to);
  // The test prevents a division by 0. A step of 2 over a distance of 8 covers a quarter of the
  // way, and the height of `from` is kept.
  return distance > 0 ? from + glm::vec3(to.x - from.x, 0, to.z - from.z) * std::min(step / distance, 1.f) : from;
}

void Util::WalkTo(Node& src, glm::vec3 pos, float step) {
  LookTarget(src, pos);
  src.setWorldPosition(StepTo(src.worldPosition(), pos, step));
}

glm::vec3 Util::GetRandomPos(glm::vec3 o, float r) {
  const float angle = float(Random(0, 360)) * 3.14f / 180;
  return {o.x + std::cos(angle) * r, o.y, o.z + std::sin(angle) * r};
}

std::vector<glm::vec3> Util::GetRandomPos(glm::vec3 o, float r, int createNum) {
  std::vector<glm::vec3> places(std::size_t(std::max(createNum, 0)));
  std::ranges::generate(places, [&] { return GetRandomPos(o, r); });
  return places;
}

std::vector<glm::vec3> Util::GetLinePoss(glm::vec3 p1, glm::vec3 p2, int num) {
  std::vector<glm::vec3> points(std::size_t(std::max(num, 0)), glm::vec3(0));
  if (num < 4) return points;
  for (int i = 0; i < num; ++i) points[std::size_t(i)] = glm::mix(p1, p2, float(i) / float(num - 1));
  return points;
}

std::vector<glm::vec3> Util::CreateLineDef(const Node& obj) {
  const auto rotation = obj.worldRotation();
  // The line lies 3 units ahead of the node and is 10 wide, so the five points are 2.5 apart.
  const auto centre = obj.worldPosition() + rotation * glm::vec3(0, 0, 3);
  const auto right = rotation * glm::vec3(5, 0, 0);
  return GetLinePoss(centre - right, centre + right, 5);
}
