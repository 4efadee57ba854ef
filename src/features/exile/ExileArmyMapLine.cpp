/*
 * Lays a strip between two points on the map and lets arrows slide along it. SetLine places, turns
 * and stretches the nodes once per path. Afterwards onUpdate moves just the arrows, on the node
 * that SetLine stored in arrows_.
 */
#include "features/exile/ExileArmyMapLine.h"

#include <cmath>

#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/world/shape.h"

namespace {

constexpr float speed = 1.5f;   // distance that the arrows move in a second
constexpr float longest = 128;  // only paths that are shorter than this are shown

}  // namespace

void ExileArmyMapLine::SetLine(glm::vec3 from, glm::vec3 to) {
  startPos = from;
  endPos = to;
  const float length = CalLineLong();
  node().setActive(length > 0 && length < longest);
  if (!node().activeSelf()) return;
  node().setPosition(from);
  node().setRotation(rotation::fromDegrees({0, CalLineAngle(), 0}));
  Node& strip = *node().child("Strip");
  strip.setScale({1, 1, length});
  // Half the length puts the centre of the strip midway: for length 10 it sits at z = 5 and covers
  // 0 to 10.
  strip.setPosition({0, strip.position().y, length / 2});
  arrows_ = node().child("Arrows");
  arrows_->get<world::Shape>()->change([length](auto& shape) { shape.size.z = length; });
}

float ExileArmyMapLine::CalLineLong() const { return std::hypot(endPos.x - startPos.x, endPos.z - startPos.z); }

// x comes first in atan2 because the angle counts from +z: a path towards +x gives 90.
float ExileArmyMapLine::CalLineAngle() const { return glm::degrees(std::atan2(endPos.x - startPos.x, endPos.z - startPos.z)); }

void ExileArmyMapLine::onUpdate() {
  // Wraps by whole arrow distances, so the jump back can't be seen: with distance 2, an offset of
  // 2.2 becomes 0.2.
  run_ = std::fmod(run_ + speed * float(engine().deltaTime()), arrows_->get<world::Shape>()->settings().size.y);
  arrows_->setPosition({0, arrows_->position().y, run_});
}
