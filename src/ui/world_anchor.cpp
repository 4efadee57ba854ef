#include "ui/world_anchor.h"

#include <cmath>
#include <glm/common.hpp>

#include "engine/display.h"
#include "engine/world/camera.h"

void placeOver(Node& node, glm::vec3 world) {
  if (const auto* camera = world::Camera::main()) moveTo(node, display().toWorld(camera->worldToScreen(world)));
}

void moveTo(Node& node, glm::vec3 interfacePoint) {
  node.setWorldPosition({interfacePoint.x, interfacePoint.y, node.worldPosition().z});
}

void keepInParent(Node& node) {
  const Node& window = *node.parent();
  const glm::vec2 room = window.size(), size = node.size();
  const glm::vec2 low = -room * window.rect()->pivot + size * node.rect()->pivot;
  const glm::vec2 high = glm::max(low, low + room - size);
  node.setPosition({glm::clamp(glm::vec2(node.position()), low, high), node.position().z});
}

glm::vec3 movedAwayFrom(const std::vector<glm::vec3>& places, glm::vec3 interfacePoint) {
  constexpr float room = 110;
  const auto* camera = world::Camera::main();
  for (const auto& place : places) {
    const auto seen = camera->worldToScreen(place);
    const auto away = interfacePoint - display().toWorld(seen);
    if (seen.z <= 0 || away.x * away.x + away.y * away.y >= room * room) continue;
    interfacePoint.y += std::copysign(std::sqrt(room * room - away.x * away.x), away.y) - away.y;
  }
  return interfacePoint;
}
