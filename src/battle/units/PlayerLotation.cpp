#include "battle/units/PlayerLotation.h"

#include <cmath>

#include "app/ground_plane.h"
#include "engine/engine.h"

void PlayerLotation::walk(glm::vec3 to, float step) {
  Util::LookTarget(node(), to);
  pos_ = Util::StepTo(pos_, to, step);
}

// Half of the way is left after each fifth of a second: it sets out fast and arrives softly.
void PlayerLotation::onUpdate() {
  const float left = std::exp2(-5 * float(engine().deltaTime()));
  node().setWorldPosition(glm::mix(pos_, node().worldPosition(), left));
}
