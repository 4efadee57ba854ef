/*
 * Moves the node at an even pace from start to end within a given time, then calls the callback
 * once.
 */
#include "battle/view/effects/FlyRender.h"

#include <glm/common.hpp>
#include <utility>

#include "engine/engine.h"

void FlyRender::MoveTo(glm::vec3 from, Ref<Node> followed, glm::vec3 to, glm::vec3 endOff, float seconds,
                       std::function<void()> arrived) {
  target = followed;
  ownPos = from, targetPos = to + endOff, endPosoff = endOff;
  seconds_ = ownPos == targetPos ? 0 : seconds;
  passed_ = 0;
  isOver = false;
  OnOverEvent = std::move(arrived);
  node().setWorldPosition(from);
}

void FlyRender::onUpdate() {
  if (isOver) return;
  passed_ += float(engine().deltaTime());
  // Checked before the division below, so a duration of 0 arrives at the first update.
  isOver = passed_ >= seconds_;
  // The end moves along with the followed node.
  if (target) targetPos = target->worldPosition() + endPosoff;
  node().setWorldPosition(isOver ? targetPos : glm::mix(ownPos, targetPos, passed_ / seconds_));
  if (isOver && OnOverEvent) std::exchange(OnOverEvent, {})();
}
