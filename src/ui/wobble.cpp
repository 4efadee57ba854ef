#include "ui/wobble.h"

Tween wobble(Scope& scope, Node& node) {
  const auto turn = [&](float degrees, double seconds) { return tween::rotate(scope, node, {0, 0, degrees}, seconds); };
  return tween::sequence(scope, {tween::pause(5), turn(10, 0.25), turn(-10, 0.5), turn(0, 0.25)}).ease(Ease::InQuad).repeat(-1);
}
