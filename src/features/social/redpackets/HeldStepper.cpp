/*
 * Turns presses on the two buttons into steps of a number. A press only sets the direction;
 * onUpdate() then makes the repeated steps, and the release makes the single step of a short tap.
 */
#include "features/social/redpackets/HeldStepper.h"

#include <algorithm>

#include "engine/engine.h"
#include "ui/EventTriggerListener.h"

void HeldStepper::OnLoadedUIObj() {
  for (const auto& [button, direction] : {std::pair(&Img_Reduce, -1), std::pair(&Img_Add, 1)}) {
    auto& pointer = EventTriggerListener::Get(button->node());
    pointer.down.add(scope(), [this, direction](const ui::PointerEvent&) {
      direction_ = direction;
      held_ = 0;
      stepped_ = false;
    });
    pointer.up.add(scope(), [this](const ui::PointerEvent&) {
      // A press of 0.05 s ends before the first repeat, so its step happens here. After a longer
      // one, the release adds nothing.
      if (!stepped_) change();
      direction_ = 0;
    });
  }
}

void HeldStepper::set(Range range) {
  range_ = range;
  show(value_);
}

void HeldStepper::change() {
  held_ = 0;
  stepped_ = true;
  show(value_ + direction_ * range_.step);
}

void HeldStepper::show(int value) {
  // std::clamp needs limits in ascending order, so a highest value below the lowest is raised to
  // it.
  value_ = std::clamp(value, range_.lowest, std::max(range_.lowest, range_.highest));
  Txt_Value.show(value_);
}

void HeldStepper::onUpdate() {
  constexpr double pause = 0.1;
  if (direction_ == 0) return;
  held_ += engine().deltaTime();
  if (held_ >= pause) change();
}
