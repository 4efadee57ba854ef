/*
 * Intersects half-open pixel rectangles and tests points against them; rectangles that don't
 * overlap give an inverted intersection, which counts as empty.
 */
#pragma once
#include <glm/common.hpp>
#include <glm/vec2.hpp>

// A rectangle on the screen, in pixels.
struct PixelArea {
  glm::vec2 min, max;

  bool contains(glm::vec2 point) const { return point.x >= min.x && point.y >= min.y && point.x < max.x && point.y < max.y; }
  PixelArea within(const PixelArea& other) const { return {glm::max(min, other.min), glm::min(max, other.max)}; }
  bool empty() const { return min.x >= max.x || min.y >= max.y; }
};
