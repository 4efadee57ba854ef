/*
 * Measures the children, resizes the object around them if asked to, then positions each child by
 * its top-left corner. arrange() picks the line or the grid version. Both collect the children
 * with shownChildren(), work out the content size without padding and hand it to fit(). Only then
 * do they read the object's own size, since fit() may have changed it, and call place() for each
 * child. Positions count from the top-left corner with y downwards until place() converts them.
 */
#include "engine/ui/layout.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>

#include "engine/node.h"
#include "engine/ui/layout_item.h"
#include "engine/ui/scroll_view.h"

namespace ui {

void Layout::set(const Settings& settings) {
  if (settings == settings_) return;
  settings_ = settings;
  requestLayout();
}

void Layout::arrange() {
  if (settings_.kind == Kind::Grid) arrangeGrid();
  else arrangeLine(settings_.kind == Kind::Row ? 0 : 1);
}

std::vector<Layout::Child> Layout::shownChildren() const {
  std::vector<Child> shown;
  for (const auto& child : node().children()) {
    if (!child->activeSelf() || !child->rect()) continue;
    const auto* item = child->get<LayoutItem>();
    if (!item || !item->ignored) shown.push_back({child.get(), child->size(), item ? item->grow : 0});
  }
  return shown;
}

void Layout::fit(glm::vec2 content) {
  const Padding& padding = settings_.padding;
  content += glm::vec2(padding.left + padding.right, padding.top + padding.bottom);
  // A centred or right-aligned row is at least as wide as its scroll view. Otherwise, a few children would be at the left edge.
  const auto* view = settings_.fitWidth && shareOf(settings_.align).x > 0 ? node().getInParents<ScrollView>() : nullptr;
  if (view && view->content() == &node()) content.x = std::max(content.x, view->viewport().size().x);
  node().changeRect([&](Rect& rect) {
    for (const int axis : {0, 1}) {
      if (!(axis == 0 ? settings_.fitWidth : settings_.fitHeight)) continue;
      // With equal anchors, sizeDelta is the full size on this axis, whatever the parent's size.
      rect.anchorMax[axis] = rect.anchorMin[axis];
      rect.sizeDelta[axis] = content[axis];
    }
  });
}

void Layout::place(Node& child, glm::vec2 topLeft, glm::vec2 size) const {
  child.changeRect([&](Rect& rect) {
    rect.anchorMin = rect.anchorMax = {0, 1};
    rect.sizeDelta = size;
    // The y axis of a Rect points up, so y is negated, and the position is that of the pivot. A
    // 100x40 child with a centred pivot and its top left at (10, 20) gets (10, -20) + (100, 40) *
    // (0.5, -0.5) = (60, -40).
    rect.anchoredPosition = glm::vec2(topLeft.x, -topLeft.y) + size * (rect.pivot - glm::vec2(0, 1));
  });
}

// Places the children in a row if the axis is 0, or in a column if it is 1.
void Layout::arrangeLine(int axis) {
  auto children = shownChildren();
  const int across = 1 - axis;
  const Padding& padding = settings_.padding;
  const glm::vec2 before(padding.left, padding.top), all = before + glm::vec2(padding.right, padding.bottom);

  glm::vec2 content(0);
  float grow = 0;
  for (const auto& child : children) {
    if (child.grow == 0) content[axis] += child.size[axis];
    content[across] = std::max(content[across], child.size[across]);
    grow += child.grow;
  }
  // With no children, the max keeps the unsigned size - 1 from wrapping round.
  content[axis] += settings_.spacing[axis] * float(std::max<std::size_t>(children.size(), 1) - 1);
  fit(content);

  const glm::vec2 room = node().size() - all;
  const float left = room[axis] - content[axis];
  const glm::vec2 share = {shareOf(settings_.align).x, 1 - shareOf(settings_.align).y};
  float at = before[axis] + (grow > 0 ? 0 : left * share[axis]);
  for (auto& [child, size, wanted] : children) {
    // With a room of 300, spacing 10, a fixed child of 100 and two children with grow 1 and 3,
    // left is 300 - 120 = 180, so they get 45 and 135.
    if (wanted > 0) size[axis] = std::max(0.0f, left * wanted / grow);
    if (settings_.stretch) size[across] = room[across];
    glm::vec2 topLeft;
    topLeft[axis] = at;
    topLeft[across] = before[across] + (room[across] - size[across]) * share[across];
    place(*child, topLeft, size);
    at += size[axis] + settings_.spacing[axis];
  }
}

void Layout::arrangeGrid() {
  const auto children = shownChildren();
  const auto& [kind, spacing, padding, align, cell, constraint, columnsFirst, stretch, fitWidth, fitHeight] = settings_;
  const int first = columnsFirst ? 1 : 0, second = 1 - first;  // axes: 0 horizontal, 1 vertical; the grid is filled along `first`
  const glm::vec2 around(padding.left + padding.right, padding.top + padding.bottom), step = glm::max(cell + spacing, 1.0f);

  const int count = int(children.size());
  // n cells need n * step - spacing, so one spacing is added to the room: 320 with cells of 100
  // and spacing 10 gives 330 / 110 = 3 columns. The 0.001 below keeps a rounding error from losing
  // the last one.
  const float room = node().size()[first] - around[first] + spacing[first];
  const int perLine = std::max(1, constraint > 0 ? constraint : int(room / step[first] + 0.001f));
  glm::ivec2 cells;
  cells[first] = std::min(perLine, count);
  // Rounds up: 7 children at 3 per line need (7 + 2) / 3 = 3 lines.
  cells[second] = (count + perLine - 1) / perLine;
  const glm::vec2 content = glm::max(glm::vec2(cells) * step - spacing, 0.0f);
  fit(content);

  const glm::vec2 left = node().size() - around - content;
  const glm::vec2 start = glm::vec2(padding.left, padding.top) + left * glm::vec2(shareOf(align).x, 1 - shareOf(align).y);
  for (int i = 0; i < count; ++i) {
    glm::ivec2 at;
    at[first] = i % perLine;
    at[second] = i / perLine;
    place(*children[std::size_t(i)].node, start + glm::vec2(at) * step, cell);
  }
}

void Layout::copyFrom(const Component& other) { settings_ = static_cast<const Layout&>(other).settings_; }

}  // namespace ui
