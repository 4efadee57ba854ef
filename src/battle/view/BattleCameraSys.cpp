#include "battle/view/BattleCameraSys.h"

#include <glm/common.hpp>

#include "app/UCamera.h"
#include "engine/world/camera.h"

void BattleCameraSys::JumpToPoint(glm::vec3 targetPos) {
  const auto* lens = world::Camera::main();
  auto* camera = lens ? lens->node().get<UCamera>() : nullptr;
  if (!camera) return;
  const auto within = glm::clamp(targetPos, camera->MinBounds, camera->MaxBounds);
  camera->JumpTo({within.x, camera->LookAt.y, within.z});
}
