/*
 * Keeps an opacity and a hit flag and applies them to a view: opacities multiply, so 0.5 within
 * 0.5 gives 0.25, and hit can only be switched off.
 */
#include "engine/ui/alpha_group.h"

#include <algorithm>

#include "engine/engine.h"

namespace ui {

void AlphaGroup::setAlpha(float alpha) {
  alpha = std::clamp(alpha, 0.0f, 1.0f);
  if (alpha == alpha_) return;
  alpha_ = alpha;
  engine().redraw();
}

void AlphaGroup::setHit(bool hit) {
  hit_ = hit;
  engine().redraw();
}

void AlphaGroup::changeView(View& view) {
  view.alpha *= alpha_;
  view.hit = view.hit && hit_;
}

void AlphaGroup::copyFrom(const Component& other) {
  const auto& from = static_cast<const AlphaGroup&>(other);
  alpha_ = from.alpha_;
  hit_ = from.hit_;
}

}  // namespace ui
