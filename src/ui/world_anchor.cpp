/*
 * Converts between the 3D world, screen pixels and interface coordinates to place menus and
 * buttons. Most functions adjust an interface position, but `uncover` leaves the menu alone and
 * gives the camera a new point to look at.
 */
#include "ui/world_anchor.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/vector_relational.hpp>
#include <numbers>

#include "app/UCamera.h"
#include "engine/display.h"
#include "engine/ui/second_tap.h"
#include "engine/ui/stage.h"
#include "engine/world/camera.h"
#include "ui/CityScreen.h"
#include "ui/UIManager.h"

namespace {

PixelArea areaWithChildren(const Node& node) {
  // Starts inside out, so that the first area found replaces both corners.
  PixelArea all{glm::vec2(1e6f), glm::vec2(-1e6f)};
  for (const auto& element : ui::stage().elements())
    if (element.graphic->node().isBelow(node)) {
      const auto area = ui::areaOf(element.graphic->node());
      all = {glm::min(all.min, area.min), glm::max(all.max, area.max)};
    }
  return all;
}

// Returns the point at this position on the screen that is as high above the ground as `level`.
glm::vec3 pointInWorld(glm::vec2 pixels, const glm::vec3& level) {
  const auto ray = world::Camera::main()->ray(pixels);
  // Follows the ray until its height equals that of `level`. From height 10 with a slope of -0.5
  // down to height 0, the factor is 20. The ray must not run parallel to the ground.
  return ray.from + ray.along * ((level.y - ray.from.y) / ray.along.y);
}

}  // namespace

void placeOver(Node& node, glm::vec3 world) {
  if (const auto* camera = world::Camera::main()) moveTo(node, display().toWorld(camera->worldToScreen(world)));
}

void moveTo(Node& node, glm::vec3 interfacePoint) {
  node.setWorldPosition({interfacePoint.x, interfacePoint.y, node.worldPosition().z});
}

void keepInParent(Node& node) {
  const Node& window = *node.parent();
  const glm::vec2 room = window.size(), size = node.size();
  // For a parent 100 wide and a node 20 wide, both with pivot 0.5, x may range from -40 to 40.
  const glm::vec2 low = -room * window.rect()->pivot + size * node.rect()->pivot;
  // If the node is larger than its parent, `high` would fall below `low`, which clamp doesn't
  // allow; the node then stays at `low`.
  const glm::vec2 high = glm::max(low, low + room - size);
  node.setPosition({glm::clamp(glm::vec2(node.position()), low, high), node.position().z});
}

void uncover(const Node& menu, glm::vec3 world) {
  auto* rig = UCamera::main();
  auto* city = dynamic_cast<CityScreen*>(MainManager::UI().GetTargetUI("Page_CityUI"));
  if (!rig || !city) return;
  // Ignores the arrow to the player's city, because it doesn't stay where it is when the map moves.
  const auto covered = city->coveredAreasWithout(city->node().findDeep("Tran_cityLocation"));
  const auto isFree = [&](const PixelArea& area) {
    const auto [min, max] = area.within(display().area());
    return min == area.min && max == area.max &&
           std::ranges::all_of(covered, [&](const PixelArea& control) { return control.within(area).empty(); });
  };

  // Tries longer and longer ways in all directions.
  constexpr float step = 10, longest = 600;
  constexpr int directions = 16;
  const PixelArea area = areaWithChildren(menu);
  if (isFree(area)) return;
  const glm::vec2 seen = world::Camera::main()->worldToScreen(world);
  // Shorter ways come first, so the camera moves no further than needed among the tested steps. If
  // no way fits, it stays where it is.
  for (float way = step; way <= longest; way += step)
    for (int i = 0; i < directions; ++i) {
      const float angle = 2 * std::numbers::pi_v<float> * float(i) / directions;
      const glm::vec2 by = glm::vec2(std::cos(angle), std::sin(angle)) * way * display().scale();
      if (!isFree({area.min + by, area.max + by})) continue;
      // After the camera shifts by `move`, the object appears where the point `world - move` was
      // seen before, which is at `seen + by`.
      const auto move = world - pointInWorld(seen + by, world);
      const auto lookAt = rig->CameraTarget().worldPosition() + glm::vec3(move.x, 0, move.z);
      // A target outside the camera's bounds changes when clamped, so this way is skipped.
      if (glm::clamp(lookAt, rig->MinBounds, rig->MaxBounds) != lookAt) continue;
      rig->LookAt = lookAt;
      ui::secondTap().worldMoves();
      return;
    }
}

glm::vec3 movedAwayFrom(const std::vector<glm::vec3>& places, glm::vec3 interfacePoint) {
  constexpr float room = 110;
  const auto* camera = world::Camera::main();
  for (const auto& place : places) {
    const auto seen = camera->worldToScreen(place);
    const auto away = interfacePoint - display().toWorld(seen);
    if (seen.z <= 0 || away.x * away.x + away.y * away.y >= room * room) continue;
    // Moves the point vertically until the distance is exactly `room`, on the side where it
    // already lies. If `away` is (66, 20), the new vertical distance is 88, so y grows by 68.
    interfacePoint.y += std::copysign(std::sqrt(room * room - away.x * away.x), away.y) - away.y;
  }
  return interfacePoint;
}
