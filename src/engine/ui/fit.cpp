#include "engine/ui/fit.h"

#include <algorithm>

#include "engine/node.h"
#include "engine/ui/graphic.h"

namespace ui {

void Fit::set(bool width, bool height) {
  width_ = width;
  height_ = height;
  requestLayout();
}

void Fit::setCover() {
  covers_ = true;
  requestLayout();
}

void Fit::arrange() {
  const auto* graphic = node().get<Graphic>();
  if (!graphic) return;
  if (covers_) {
    const glm::vec2 place = node().parent()->size(), picture = graphic->preferredSize();
    if (picture.x <= 0 || picture.y <= 0) return;
    const float scale = std::max(place.x / picture.x, place.y / picture.y);
    return node().changeRect([&](Rect& rect) {
      // anchored to the parent, so that a new size of the parent causes a new layout
      rect.anchorMin = {0, 0}, rect.anchorMax = {1, 1};
      rect.sizeDelta = picture * scale - place;
    });
  }
  const auto resize = [&](int axis) {
    node().changeRect([&](Rect& rect) {
      rect.anchorMax[axis] = rect.anchorMin[axis];
      rect.sizeDelta[axis] = graphic->preferredSize()[axis];
    });
  };
  if (width_) resize(0);
  if (height_) resize(1);  // after the width, because the height of a text depends on it
}

void Fit::copyFrom(const Component& other) {
  const auto& from = static_cast<const Fit&>(other);
  width_ = from.width_;
  height_ = from.height_;
  covers_ = from.covers_;
}

}  // namespace ui
