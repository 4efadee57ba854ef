/*
 * Stores a draw order for each node and applies it through a canvas on that node;
 * OnValidateChild() only passes the number down the tree and doesn't touch the canvases.
 */
#include "ui/GlintSortingObject.h"

#include "engine/ui/canvas.h"
#include "engine/ui/graphic.h"

void GlintSortingObject::SetSortIndex(int order) {
  if (!node().get<ui::Graphic>()) return;
  sortIndex = order;
  auto& canvas = node().getOrAdd<ui::Canvas>();
  canvas.setOverrideSorting(true);
  canvas.setOrder(order);
}

void GlintSortingObject::OnValidateChild() const {
  for (const auto& child : node().children()) {
    // Adds the component where it is missing, so that the number also gets past plain nodes to
    // their descendants.
    auto& below = child->getOrAdd<GlintSortingObject>();
    if (!below.isAllowCustom) below.sortIndex = sortIndex;
    below.OnValidateChild();
  }
}

void GlintSortingObject::copyFrom(const Component& other) {
  const auto& from = static_cast<const GlintSortingObject&>(other);
  isAllowCustom = from.isAllowCustom, sortIndex = from.sortIndex;
}
