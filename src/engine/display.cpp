/*
 * Converts between pixels and UI points. area() leaves out the side bars, scale() fits the design
 * size into the rest, and the other conversions build on both.
 */
#include "engine/display.h"

#include <algorithm>

#include "engine/engine.h"

Display& display() { return engine().service<Display>(); }

void Display::resize(glm::ivec2 pixels) {
  // With a side of 0 pixels, scale() would be 0, and size() and toWorld() divide by it.
  pixels = glm::max(pixels, glm::ivec2(1));
  if (pixels == pixels_) return;
  pixels_ = pixels;
  changed();
}

void Display::setSideBars(float left, float right) {
  if (left == left_ && right == right_) return;
  left_ = left;
  right_ = right;
  changed();
}

void Display::changed() {
  engine().redraw();
  resized();
}

PixelArea Display::area() const {
  const glm::vec2 all(pixels_);
  return {{all.x * left_ / designSize.x, 0}, {all.x * (1 - right_ / designSize.x), all.y}};
}

float Display::scale() const {
  const auto [min, max] = area();
  const glm::vec2 scales = (max - min) / designSize;
  // For 2400 x 1080 pixels without bars, the smaller of 1.875 and 1.5 gives 1600 x 720 points.
  return std::min(scales.x, scales.y);
}

glm::vec2 Display::size() const {
  const auto [min, max] = area();
  return (max - min) / scale();
}

glm::vec2 Display::toPixels(glm::vec3 interfaceWorld) const {
  const auto [min, max] = area();
  return (min + max) / 2.0f + glm::vec2(interfaceWorld) * scale();
}

glm::vec3 Display::toWorld(glm::vec2 pixels) const {
  const auto [min, max] = area();
  return {(pixels - (min + max) / 2.0f) / scale(), 0};
}
