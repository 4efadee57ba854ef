#pragma once
// Connects a minus and a plus button to a slider for whole numbers. `changed` runs after every change of the value.
#include "ui/UIBase.h"

inline void bindSteps(UIBase& screen, const Slider& slider, const ControlBase& minus, const ControlBase& plus,
                      std::function<void()> changed) {
  slider->setWhole(true);
  slider->changed.add(screen.scope(), [changed = std::move(changed)](float) { changed(); });
  screen.setOnClick([&slider] { slider->setValue(slider->value() - 1); }, minus);
  screen.setOnClick([&slider] { slider->setValue(slider->value() + 1); }, plus);
}
