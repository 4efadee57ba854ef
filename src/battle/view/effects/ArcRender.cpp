/*
 * Advances a share of the straight way at each update and adds the height of a parabola to it.
 * Until SetMove() is called, and again after landing, the node stays where it is.
 */
#include "battle/view/effects/ArcRender.h"

#include <glm/geometric.hpp>
#include <utility>

#include "engine/engine.h"
#include "engine/rotation.h"

void ArcRender::SetMove(glm::vec3 from, glm::vec3 to, float speed, float height, std::function<void()> landed) {
  constexpr float Aspect = 0.4f;
  ownPos = from, targetPos = to;
  Speed = speed;
  hight = height != 0 ? height : glm::distance(from, to) * Aspect;
  time = 0;
  isOver = false;
  OnOverEvent = std::move(landed);
  node().setWorldPosition(from);
  if (from == to) logs::warning("抛物线的抛出点和目标点重合");
}

void ArcRender::onUpdate() {
  if (isOver) return;
  const float dis = glm::distance(ownPos, targetPos);
  time = dis > 0 ? std::min(time + float(engine().deltaTime()) * Speed * 10 / dis, 1.f) : 1;
  auto at = glm::mix(ownPos, targetPos, time);
  // Highest halfway: 4 * hight * 0.5 * 0.5 = hight.
  at.y += 4 * hight * time * (1 - time);
  if (aboveTarget_) at.y = std::max(at.y, targetPos.y);
  if (const auto step = at - node().worldPosition(); glm::length(step) > 1e-4f) node().setWorldRotation(rotation::looking(step));
  node().setWorldPosition(at);
  isOver = time >= 1;
  // The callback is emptied before it runs, so it can start a new flight.
  if (isOver && OnOverEvent) std::exchange(OnOverEvent, {})();
}
