#include "features/exile/ExileArmyMapLine.h"

#include <cmath>

#include "engine/engine.h"
#include "engine/rotation.h"

namespace {

constexpr float gap = 1.6f, speed = 1.5f;
constexpr int mostArrows = 80;  // no way across a map is longer

}  // namespace

void ExileArmyMapLine::SetLine(glm::vec3 from, glm::vec3 to) {
  startPos = from;
  endPos = to;
  const float length = CalLineLong();
  node().setActive(length > 0 && length < gap * mostArrows);
  if (!node().activeSelf()) return;
  node().setPosition(from);
  node().setRotation(rotation::fromDegrees({0, CalLineAngle(), 0}));
  Node& strip = *node().child("Strip");
  strip.setScale({1, 1, length});
  strip.setPosition({0, strip.position().y, length / 2});
  arrows_ = {node().child("Arrow")};
  while (float(arrows_.size() + 1) * gap < length) arrows_.push_back(arrows_.front()->copy(node()));
  placeArrows();
}

float ExileArmyMapLine::CalLineLong() const { return std::hypot(endPos.x - startPos.x, endPos.z - startPos.z); }

float ExileArmyMapLine::CalLineAngle() const { return glm::degrees(std::atan2(endPos.x - startPos.x, endPos.z - startPos.z)); }

void ExileArmyMapLine::onUpdate() {
  run_ = std::fmod(run_ + speed * float(engine().deltaTime()), gap);
  placeArrows();
}

void ExileArmyMapLine::placeArrows() {
  float along = run_;
  for (const auto& arrow : arrows_) arrow->setPosition({0, arrow->position().y, std::exchange(along, along + gap)});
}
