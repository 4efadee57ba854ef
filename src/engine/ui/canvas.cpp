/*
 * Registers the canvas with the stage while it is enabled, and passes its order on to the View
 * that its content is drawn with. An outermost canvas also takes the size of the display.
 */
#include "engine/ui/canvas.h"

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/stage.h"

namespace ui {

void Canvas::setOrder(int order) {
  order_ = order;
  engine().redraw();
}

void Canvas::setOverrideSorting(bool override) {
  override_ = override;
  engine().redraw();
}

bool Canvas::outermost() const { return !node().parent() || !node().parent()->getInParents<Canvas>(); }

void Canvas::cover() {
  if (outermost()) node().setRect({.sizeDelta = display().size()});
}

void Canvas::changeView(View& view) {
  // A nested canvas without override leaves view.order as it is, so order_ is kept but has no
  // effect.
  if (override_ || outermost()) view.order = order_;
}

void Canvas::onEnable() {
  stage().join(*this);
  cover();
}

void Canvas::onDisable() { stage().leave(*this); }

void Canvas::copyFrom(const Component& other) {
  const auto& from = static_cast<const Canvas&>(other);
  order_ = from.order_;
  override_ = from.override_;
}

}  // namespace ui
