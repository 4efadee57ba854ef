/*
 * Holds the parts of Graphic that need the engine or the node, and makes sure that a graphic has a
 * rectangle.
 */
#include "engine/ui/graphic.h"

#include "engine/engine.h"

namespace ui {

void Graphic::setEffect(Effect effect, float strength) {
  change(effect_, effect);
  change(strength_, strength);
}

void Graphic::onCreate() {
  if (!node().rect()) node().setRect({});
}

void Graphic::redraw() { engine().redraw(); }

void Graphic::contentChanged() { node().contentChanged(); }

// tint_ is left out, because it shows the momentary state of a control such as a button.
void Graphic::copyFrom(const Component& other) {
  const auto& from = static_cast<const Graphic&>(other);
  color_ = from.color_;
  effect_ = from.effect_;
  strength_ = from.strength_;
  hit_ = from.hit_;
}

}  // namespace ui
