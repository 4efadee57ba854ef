#include "engine/ui/fit.h"

#include "engine/node.h"
#include "engine/ui/graphic.h"

namespace ui {

void Fit::set(bool width, bool height) {
  width_ = width;
  height_ = height;
  again();
}

void Fit::arrange() {
  const auto* graphic = node().get<Graphic>();
  if (!graphic) return;
  const auto resize = [&](int axis) {
    node().changeRect([&](Rect& rect) {
      rect.anchorMax[axis] = rect.anchorMin[axis];
      rect.sizeDelta[axis] = graphic->preferredSize()[axis];
    });
  };
  if (width_) resize(0);
  if (height_) resize(1);  // of a text: at its new width
}

void Fit::copyFrom(const Component& other) {
  width_ = static_cast<const Fit&>(other).width_;
  height_ = static_cast<const Fit&>(other).height_;
}

}  // namespace ui
