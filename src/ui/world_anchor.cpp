#include "ui/world_anchor.h"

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
