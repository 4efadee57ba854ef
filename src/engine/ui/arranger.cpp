/*
 * Joins the stage while enabled, forgetting the size seen before, and passes layout requests to
 * the node.
 */
#include "engine/ui/arranger.h"

#include "engine/node.h"
#include "engine/ui/stage.h"

namespace ui {

void Arranger::onEnable() {
  seenSize_ = glm::vec2(-1);
  stage().join(*this);
}

void Arranger::onDisable() { stage().leave(*this); }

void Arranger::requestLayout() { node().contentChanged(); }

}  // namespace ui
