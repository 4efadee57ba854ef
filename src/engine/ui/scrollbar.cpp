/*
 * Converts between a value from 0 to 1 and the place of a handle. Fingers and code both change the
 * value through setValue(), which moves the handle before it calls `changed`. A drag relies on the
 * Down before it, which stores where the finger holds the handle.
 */
#include "engine/ui/scrollbar.h"

#include <algorithm>

#include "engine/ui/stage.h"

namespace ui {

void Scrollbar::setValue(float value) {
  // NaN fails the comparison and becomes 0, whereas std::clamp would let it through.
  value = value > 0 ? std::min(value, 1.0f) : 0.0f;
  if (value == value_) return;
  value_ = value;
  show();
  changed(value_);
}

void Scrollbar::setHandleSize(float part) {
  size_ = part > 0 ? std::min(part, 1.0f) : 0.0f;
  show();
}

void Scrollbar::setVertical(bool vertical) {
  vertical_ = vertical;
  show();
}

bool Scrollbar::handles(PointerEvent::Kind kind) const {
  using enum PointerEvent::Kind;
  return kind == Down || kind == BeginDrag || kind == Drag;
}

void Scrollbar::handle(PointerEvent::Kind kind, const PointerEvent& event) {
  const int axis = vertical_ ? 1 : 0;
  // Example: a bar of length 200 with `size_` 0.2 leaves a way of 160. At value 0.5, the handle
  // covers 80 to 120. A press at 90 stores 10, and a drag to 106 then gives (106 - 10) / 160 =
  // 0.6.
  const float way = node().size()[axis] * (1 - size_), at = pointIn(node(), event.position)[axis];
  if (way <= 0) return;
  const float handleLength = node().size()[axis] - way, from = way * value_;
  if (kind == PointerEvent::Kind::Down)
    // a tap beside the handle moves the handle to the finger
    grabbed_ = at >= from && at <= from + handleLength ? at - from : handleLength / 2;
  setValue((at - grabbed_) / way);
}

void Scrollbar::show() {
  if (auto* handle = handle_.get())
    handle->changeRect([&](Rect& rect) {
      const int axis = vertical_ ? 1 : 0;
      rect.anchorMin[axis] = value_ * (1 - size_);
      rect.anchorMax[axis] = rect.anchorMin[axis] + size_;
      rect.anchoredPosition[axis] = rect.sizeDelta[axis] = 0;
    });
}

void Scrollbar::copyFrom(const Component& other) {
  const auto& from = static_cast<const Scrollbar&>(other);
  value_ = from.value_;
  size_ = from.size_;
  vertical_ = from.vertical_;
  handle_.copyFrom(from.handle_);
}

}  // namespace ui
