/*
 * Keeps a toggle's state, its checkmark and its group in step: clicks and code both end in
 * setOn(), which shows the new state, turns off the group's other toggles and then calls
 * `changed`.
 */
#include "engine/ui/toggle.h"

namespace ui {

void Toggle::setOn(bool on) {
  if (on == on_) return;
  on_ = on;
  show();
  // The others are turned off first, so their `changed` is called before this toggle's.
  if (on_ && group_) group_->turnOffOthers(*this);
  changed(on_);
}

void Toggle::setGroup(ToggleGroup* group) {
  if (group_) group_->leave(*this);
  group_ = group;
  if (!group_) return;
  group_->join(*this);
  if (on_) group_->turnOffOthers(*this);
}

void Toggle::handle(PointerEvent::Kind, const PointerEvent&) {
  const bool last = on_ && group_ && !group_->allowNone;
  if (interactable_ && !last) setOn(!on_);
}

// A toggle joins the nearest ToggleGroup among its parent nodes, unless it already has a group.
void Toggle::onCreate() {
  if (!group_) setGroup(node().getInParents<ToggleGroup>());
  show();
}

void Toggle::show() {
  if (auto* checkmark = checkmark_.get()) checkmark->setActive(on_);
}

void Toggle::copyFrom(const Component& other) {
  const auto& from = static_cast<const Toggle&>(other);
  on_ = from.on_;
  interactable_ = from.interactable_;
  checkmark_.copyFrom(from.checkmark_);
}

}  // namespace ui
