/*
 * Converts between a finger's position and a value from `min_` to `max_`. Fingers, code and
 * changes of the range all go through setValue(), which rounds, limits, updates the children and
 * then calls `changed`. A press and a drag act alike: the handle's middle goes to the finger.
 */
#include "engine/ui/slider.h"

#include <algorithm>
#include <cmath>

#include "engine/ui/stage.h"

namespace ui {

void Slider::setValue(float value) {
  // Rounding comes before limiting, so a limit that isn't whole can still be the result: in the
  // range 0 to 2.5, 2.6 becomes 3 and then 2.5.
  if (whole_) value = std::round(value);
  value = value > min_ ? std::min(value, max_) : min_;
  if (value == value_) return;
  value_ = value;
  show();
  changed(value_);
}

void Slider::setRange(float min, float max) {
  min_ = min;
  max_ = std::max(min, max);
  setValue(value_);
  // Needed even if the value stays the same, because setValue() then returns early. A value of 5
  // lies at one half of 0 to 10, but at one quarter of 0 to 20.
  show();
}

void Slider::setWhole(bool whole) {
  whole_ = whole;
  setValue(value_);
}

void Slider::setVertical(bool vertical) {
  vertical_ = vertical;
  show();
}

bool Slider::handles(PointerEvent::Kind kind) const {
  using enum PointerEvent::Kind;
  return interactable_ && (kind == Down || kind == BeginDrag || kind == Drag);
}

void Slider::handle(PointerEvent::Kind, const PointerEvent& event) {
  const int axis = vertical_ ? 1 : 0;
  // Example: with a length of 200 and a handle of 20, the handle's middle can travel 180. A finger
  // at 100 gives (100 - 10) / 180, half of the range.
  const float half = handle_.get() ? handle_.get()->size()[axis] / 2 : 0, way = node().size()[axis] - 2 * half;
  if (way > 0) setValue(min_ + (max_ - min_) * (pointIn(node(), event.position)[axis] - half) / way);
}

// Updates the children "Handle" and "Fill". The whole handle stays inside the slider, and "Fill" ends at the handle's middle.
void Slider::show() {
  const int axis = vertical_ ? 1 : 0;
  const float part = max_ > min_ ? (value_ - min_) / (max_ - min_) : 0;
  Node* const handle = handle_.get();
  const float half = handle && handle->rect() ? handle->size()[axis] / 2 : 0;
  if (handle)
    handle->changeRect([&](Rect& rect) {
      rect.anchorMin[axis] = rect.anchorMax[axis] = part;
      rect.pivot[axis] = 0.5f;
      // Moves the handle inwards by half its length at the left end, outwards by none in the
      // middle, and back by half at the right end.
      rect.anchoredPosition[axis] = half * (1 - 2 * part);
    });
  if (auto* fill = fill_.get())
    fill->changeRect([&](Rect& rect) {
      rect.anchorMin[axis] = 0;
      rect.anchorMax[axis] = part;
      rect.pivot[axis] = 0;
      rect.anchoredPosition[axis] = 0;
      // Example: length 200, `half` 10 and `part` 0.25 give 50 + 5 = 55, which is also the
      // handle's middle: 10 + 0.25 * 180.
      rect.sizeDelta[axis] = half * (1 - 2 * part);
    });
}

void Slider::copyFrom(const Component& other) {
  const auto& from = static_cast<const Slider&>(other);
  value_ = from.value_;
  min_ = from.min_;
  max_ = from.max_;
  whole_ = from.whole_;
  vertical_ = from.vertical_;
  interactable_ = from.interactable_;
  fill_.copyFrom(from.fill_);
  handle_.copyFrom(from.handle_);
}

}  // namespace ui
