/*
 * Converts positions by way of the viewport: to and from the world with the camera's pose and
 * visible size, to and from the screen with the viewport's place in the target. Enabled cameras
 * are in the space's list, which main() searches.
 */
#include "engine/world/camera.h"

#include <cmath>
#include <glm/ext/matrix_transform.hpp>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>
#include <glm/trigonometric.hpp>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/texture.h"
#include "engine/world/space.h"

namespace world {

void Camera::onEnable() { space().cameras.join(*this); }
void Camera::onDisable() { space().cameras.leave(*this); }
void Camera::changed() { engine().redraw(); }

Camera* Camera::main() {
  for (Camera* camera : space().cameras)
    if (camera->node().tag == "MainCamera") return camera;
  return nullptr;
}

glm::vec2 Camera::targetPixels() const { return settings_.target ? settings_.target->size() : display().pixels(); }
glm::vec2 Camera::pixels() const { return targetPixels() * settings_.viewportSize; }

glm::vec2 Camera::halfSizeAt(float distance) const {
  // With an angle of 60 degrees, half of the height at a distance of 10 is 10 * tan(30°) = 5.8.
  const float half =
      settings_.orthographic ? settings_.orthographicSize : distance * std::tan(glm::radians(settings_.fieldOfView) / 2);
  return {half * pixels().x / pixels().y, half};
}

glm::mat4 Camera::view() const {
  return glm::inverse(glm::translate(glm::mat4(1), node().worldPosition()) * glm::mat4_cast(node().worldRotation()));
}

glm::vec3 Camera::worldToViewport(glm::vec3 world) const {
  const glm::vec3 seen = view() * glm::vec4(world, 1);
  // Avoids a division by zero for points in the camera's plane; the returned z keeps its true
  // value.
  const float distance = std::abs(seen.z) < 1e-6f ? 1e-6f : seen.z;
  return {glm::vec2(seen) / halfSizeAt(distance) / 2.0f + 0.5f, seen.z};
}

glm::vec3 Camera::viewportToWorld(glm::vec3 viewport) const {
  const glm::vec2 aside = (glm::vec2(viewport) * 2.0f - 1.0f) * halfSizeAt(viewport.z);
  return node().worldPosition() + node().worldRotation() * glm::vec3(aside, viewport.z);
}

glm::vec3 Camera::viewportToScreen(glm::vec3 viewport) const {
  // In a target 800 pixels wide, with a viewport that begins at 0.5 and is 0.5 wide, the middle is
  // at (0.5 + 0.5 * 0.5) * 800 = 600.
  return {(settings_.viewport + glm::vec2(viewport) * settings_.viewportSize) * targetPixels(), viewport.z};
}

glm::vec3 Camera::screenToViewport(glm::vec3 screen) const {
  return {(glm::vec2(screen) / targetPixels() - settings_.viewport) / settings_.viewportSize, screen.z};
}

Ray Camera::ray(glm::vec2 screen) const {
  // Two points at different depths give the right direction for both perspective and orthographic
  // cameras.
  const glm::vec3 from = screenToWorld({screen, settings_.nearClip}), to = screenToWorld({screen, settings_.nearClip + 1});
  return {from, glm::normalize(to - from)};
}

}  // namespace world
