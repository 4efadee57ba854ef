/*
 * Makes the main UCamera jump to a map position clamped to its bounds, keeping its current look-at
 * height.
 */
#include "battle/view/BattleCameraSys.h"

#include <glm/common.hpp>

#include "app/UCamera.h"

void BattleCameraSys::JumpToPoint(glm::vec3 targetPos) {
  auto* camera = UCamera::main();
  if (!camera) return;
  const auto within = glm::clamp(targetPos, camera->MinBounds, camera->MaxBounds);
  camera->JumpTo({within.x, camera->LookAt.y, within.z});
}
