/*
 * Keeps one image at each side edge and sets their widths again after each resize.
 */
#include "ui/BaseUI.h"

#include "engine/display.h"
#include "engine/ui/layouts.h"

void BaseUI::onCreate() {
  imgL = ui::layouts().add("image", "imgL", node(), "side-bar");
  imgR = ui::layouts().add("image", "imgR", node(), "side-bar");
  display().setSideBars(45, 30);
  display().resized.add(scope(), [this] { cover(); });
  cover();
}

// Dividing pixels by the scale gives layout units: a free area from pixel 90 at scale 2 needs a
// left bar of 45. The pivots let the bars grow outwards from the node's edges.
void BaseUI::cover() {
  const auto [min, max] = display().area();
  const float left = min.x / display().scale(), right = (float(display().pixels().x) - max.x) / display().scale();
  imgL->setRect({.anchorMin = {0, 0}, .anchorMax = {0, 1}, .pivot = {1, 0.5f}, .sizeDelta = {left, 0}});
  imgR->setRect({.anchorMin = {1, 0}, .anchorMax = {1, 1}, .pivot = {0, 0.5f}, .sizeDelta = {right, 0}});
}
