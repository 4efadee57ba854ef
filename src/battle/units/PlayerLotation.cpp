#include "battle/units/PlayerLotation.h"

#include <cmath>

#include "app/ground_plane.h"
#include "engine/engine.h"

void PlayerLotation::walk(glm::vec3 to, float step) {
  Util::LookTarget(node(), to);
  pos_ = Util::StepTo(pos_, to, step);
}

// Moves the model smoothly towards pos_, like a critically damped spring. The model follows with a delay of smoothPositionTime
// seconds.
void PlayerLotation::onUpdate() {
  constexpr float smoothPositionTime = 0.5f, stiffness = 2 / smoothPositionTime;
  const float time = float(engine().deltaTime()), decay = std::exp(-stiffness * time);
  const auto behind = node().worldPosition() - pos_;
  const auto drift = (Velocit + stiffness * behind) * time;
  Velocit = (Velocit - stiffness * drift) * decay;
  node().setWorldPosition(pos_ + (behind + drift) * decay);
}
