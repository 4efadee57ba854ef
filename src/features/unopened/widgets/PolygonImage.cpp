#include "features/unopened/widgets/PolygonImage.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "engine/display.h"
#include "engine/ui/stage.h"

void PolygonImage::onCreate() {
  const Ref<ui::Image> own = node().get<ui::Image>();
  if (own && std::ranges::find(mImgList, own) == mImgList.end()) mImgList.push_back(own);
}

void PolygonImage::handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) {
  if (kind == ui::PointerEvent::Kind::Down) {
    pressed_ = covers(event.position);
    if (pressed_) show(clickColor);
  } else if (std::exchange(pressed_, false)) {
    show(normalColor);
    const float most = float(display().pixels().x / 20);  // a longer movement isn't a tap
    if (onClickEvent && glm::distance(event.position, event.pressPosition) < most) onClickEvent(node());
  }
}

// A point is inside if a horizontal line from the point to the right crosses the outline an odd number of times.
bool PolygonImage::covers(glm::vec2 pixels) const {
  if (shape.empty()) return true;
  const glm::vec2 at = ui::pointIn(node(), pixels) - node().size() * node().rect()->pivot;
  bool inside = false;
  for (std::size_t i = 0, before = shape.size() - 1; i < shape.size(); before = i++) {
    const glm::vec2 a = shape[before], b = shape[i];
    if ((a.y > at.y) != (b.y > at.y) && at.x < a.x + (b.x - a.x) * (at.y - a.y) / (b.y - a.y)) inside = !inside;
  }
  return inside;
}

void PolygonImage::show(Color color) {
  for (const auto& image : mImgList)
    if (image) image->setColor(color);
}
