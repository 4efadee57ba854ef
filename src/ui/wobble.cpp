/*
 * Builds endless tween sequences that tilt a node around its z axis and return it to upright.
 */
#include "ui/wobble.h"

#include "engine/rotation.h"

Tween wobble(Scope& scope, Node& node) {
  const auto turn = [&](float degrees, double seconds) { return tween::rotate(scope, node, {0, 0, degrees}, seconds); };
  return tween::sequence(scope, {tween::pause(5), turn(10, 0.25), turn(-10, 0.5), turn(0, 0.25)}).ease(Ease::InQuad).repeat(-1);
}

void shakeWhile(bool ready, Tween& shaking, Scope& scope, Node& chest) {
  if (shaking.running() == ready) return;
  shaking.kill();
  // A killed movement can leave the chest tilted, so it is set upright first.
  chest.setRotation(rotation::fromDegrees({0, 0, 0}));
  if (!ready) return;
  std::vector<Tween> steps{tween::pause(2)};
  // Three shakes of 0.24 seconds after the pause make a cycle of 2.72 seconds.
  for (int i = 0; i < 3; ++i)
    for (const auto& [degrees, seconds] : {std::pair{10.f, 0.06}, {-10.f, 0.12}, {0.f, 0.06}})
      steps.push_back(tween::rotate(scope, chest, {0, 0, degrees}, seconds));
  shaking = tween::sequence(scope, std::move(steps)).ease(Ease::InQuad).repeat(-1);
}
