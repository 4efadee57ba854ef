/*
 * Plays a linear change of scale, opacity and rotation: enabling resets the clock, each update
 * advances it, and show() applies the matching part.
 */
#include "engine/ui/motion.h"

#include <algorithm>
#include <cmath>
#include <glm/gtc/quaternion.hpp>

#include "engine/engine.h"
#include "engine/ui/alpha_group.h"

namespace ui {

void Motion::onEnable() {
  passed_ = 0;
  show(0);
}

void Motion::onUpdate() {
  // This check also keeps a zero duration away from the fmod and the division below.
  if (seconds <= 0 || (passed_ >= seconds && !repeat)) return;
  passed_ += engine().deltaTime();
  if (repeat) passed_ = std::fmod(passed_, seconds);
  show(float(std::min(1.0, passed_ / seconds)));
}

void Motion::show(float part) {
  const auto now = [part](glm::vec2 way) { return way.x + (way.y - way.x) * part; };
  // A pair equal to its default leaves that property alone, so no AlphaGroup is added without a
  // fade. Halfway, a zoom from 0.3 to 1.2 gives 0.75.
  if (zoom != glm::vec2(1)) node().setScale({now(zoom), now(zoom), 1});
  if (fade != glm::vec2(1)) node().getOrAdd<AlphaGroup>().setAlpha(now(fade));
  if (spin != glm::vec2(0)) node().setRotation(glm::angleAxis(glm::radians(now(spin)), glm::vec3(0, 0, 1)));
}

void Motion::copyFrom(const Component& other) {
  const auto& from = static_cast<const Motion&>(other);
  seconds = from.seconds;
  zoom = from.zoom;
  fade = from.fade;
  spin = from.spin;
  repeat = from.repeat;
}

}  // namespace ui
