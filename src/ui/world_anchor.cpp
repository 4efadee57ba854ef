#include "ui/world_anchor.h"

#include "engine/display.h"
#include "engine/world/camera.h"

void placeOver(Node& node, glm::vec3 world) {
  if (const auto* camera = world::Camera::main()) moveTo(node, display().toWorld(camera->worldToScreen(world)));
}

void moveTo(Node& node, glm::vec3 interfacePoint) {
  node.setWorldPosition({interfacePoint.x, interfacePoint.y, node.worldPosition().z});
}
