/*
 * Turns pointer events into the signal clicked and a tint on the Graphic of the same node. The
 * setters, onDisable() and the pointer events other than a click end in showState(), which works
 * out the tint from the whole state, so no step has to undo an earlier one.
 */
#include "engine/ui/button.h"

#include "engine/node.h"
#include "engine/ui/graphic.h"

namespace ui {

void Button::setInteractable(bool interactable) {
  interactable_ = interactable;
  showState();
}

void Button::setTransition(Transition transition) {
  transition_ = transition;
  showState();
}

bool Button::handles(PointerEvent::Kind kind) const {
  using enum PointerEvent::Kind;
  return kind == Enter || kind == Exit || kind == Down || kind == Up || kind == Click;
}

void Button::handle(PointerEvent::Kind kind, const PointerEvent& event) {
  using enum PointerEvent::Kind;
  // After clicked() only the parameter kind is read, because a listener may destroy the button's
  // node, as the option rows of Dropdown do.
  if (kind == Click && interactable_) clicked();
  if (kind == Click) return;
  // Enter presses the button only if the press belongs to this node: a finger that slides off and
  // back darkens it again, one that came down elsewhere doesn't.
  pressed_ = kind == Down || (kind == Enter && event.pressed == &node());
  showState();
}

void Button::onDisable() {
  pressed_ = false;
  showState();
}

void Button::showState() {
  constexpr Color pressed{190, 190, 190, 255}, off{170, 170, 170, 160};
  auto* graphic = node().get<Graphic>();
  if (!graphic) return;
  const bool tints = transition_ == Transition::Tint;
  graphic->setTint(tints && !interactable_ ? off : tints && pressed_ ? pressed : Color::white);
}

void Button::copyFrom(const Component& other) {
  const auto& from = static_cast<const Button&>(other);
  transition_ = from.transition_;
  interactable_ = from.interactable_;
}

}  // namespace ui
