/*
 * Moves a node along a spline, or back to a point, in a task that continues frame by frame.
 * flight_ holds the current task, and a new flight first stops the old one. If the node is too far
 * from the start of a path, To flies back there first and begins the walk as the callback of that
 * flight.
 */
#include "app/CameraWalker.h"

#include <algorithm>
#include <glm/geometric.hpp>
#include <utility>

#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/world/authored.h"

static const world::Authored<PathItemConfig> authored{"PathItemConfig",
                                                      {{"moveDuration", &PathItemConfig::moveDuration},
                                                       {"showModelTime", &PathItemConfig::showModelTime},
                                                       {"stopTime", &PathItemConfig::stopTime},
                                                       {"moveCurve", &PathItemConfig::moveCurve},
                                                       {"lookType", &PathItemConfig::lookType},
                                                       {"lookDuration", &PathItemConfig::lookDuration}}};

void PathItemConfig::onCreate() {
  if (lookType == LookType::Target && !Target) Target = engine().find("target");
}

namespace {

constexpr float near = 0.2f, backSeconds = 0.5f;

float share(float runTime, float duration) { return duration > 0 ? std::min(runTime / duration, 1.f) : 1; }

}  // namespace

void CameraWalker::Stop() {
  if (const auto flight = std::exchange(flight_, {})) flight->stop();
}

void CameraWalker::To(PathItemConfig& path, CameraAction execute, CameraAction finished) {
  Stop();
  const auto start = path.spline().GetPoint(0);
  const auto begin = [this, path = Ref(path), execute, finished] { flight_ = walk(path, execute, finished); };
  if (glm::distance(node().worldPosition(), start) <= near) begin();
  else Back(start, 0, begin);
}

void CameraWalker::Back(glm::vec3 end, float stopTime, CameraAction finished) {
  Stop();
  flight_ = back(end, stopTime, std::move(finished));
}

Task<> CameraWalker::walk(Ref<PathItemConfig> path, CameraAction execute, CameraAction finished) {
  float runTime = 0, progress = 0;
  while (path && progress < 1) {
    co_await nextFrame();
    runTime += float(engine().deltaTime());
    progress = share(runTime, path->moveDuration);
    const float pro = eased(path->moveCurve, progress);
    node().setWorldPosition(path->spline().GetPoint(pro));
    if (path->lookType == LookType::Forword) lookTowards(path->spline().GetDirection(pro), 1);
    else if (path->lookType == LookType::Target && path->Target)
      lookTowards(path->Target->worldPosition() - node().worldPosition(), share(runTime, path->lookDuration));
    // The exchange empties `execute`, so it runs once, in the first frame that reaches
    // showModelTime. It isn't called if the move ends earlier.
    if (execute && runTime >= path->showModelTime) std::exchange(execute, {})();
  }
  if (path) co_await seconds(path->stopTime);
  if (finished) finished();
}

// Moves the camera to `end`, in each frame by a growing share of the remaining distance.
Task<> CameraWalker::back(glm::vec3 end, float stopTime, CameraAction finished) {
  for (float runTime = 0; runTime < backSeconds;) {
    co_await nextFrame();
    runTime += float(engine().deltaTime());
    const float pro = share(runTime, backSeconds);
    // Mixes from the current position, not from the first one. With frames of 0.1 seconds the
    // shares are 0.2, 0.4 and so on, which leave 0.8 and then 0.48 of the distance. The last share
    // is 1, so the flight ends exactly at `end`.
    node().setWorldPosition(glm::mix(node().worldPosition(), end, pro));
    lookTowards({0, 0, 1}, pro);
  }
  co_await seconds(stopTime);
  if (finished) finished();
}

void CameraWalker::lookTowards(glm::vec3 direction, float share) {
  const auto now = node().worldRotation() * glm::vec3(0, 0, 1);
  const auto along = glm::mix(now, glm::normalize(direction), share);
  // Halfway between opposite directions the mix is zero and points nowhere, so the node keeps its
  // rotation. A `direction` of zero length gives NaN, which fails this comparison, too.
  if (glm::length(along) > 0) node().setWorldRotation(rotation::looking(along));
}
