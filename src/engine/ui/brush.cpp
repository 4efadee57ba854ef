/*
 * Turns shapes given in an element's points into textured vertices in screen pixels and hands them
 * to the painter. box() and fan() place their corners with pixel(), so they also work for turned
 * objects. They use the colour as it is given: callers apply the effect and opacity with shaded().
 */
#include "engine/ui/brush.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

namespace ui {

Color withEffect(Color color, Effect effect, float strength) {
  const auto brighter = [strength](std::uint8_t value) {
    // Without the limit, a strong effect would go beyond 255, which doesn't fit into a byte.
    return std::uint8_t(std::clamp(float(value) * strength, 0.0f, 255.0f));
  };
  switch (effect) {
    case Effect::None: return color;
    case Effect::Gray: {
      // The weights add up to 256, so the shift by 8 divides by their sum: white stays 255, and
      // pure red becomes 76.
      const auto light = std::uint8_t((color.r * 77 + color.g * 151 + color.b * 28) >> 8);
      return {light, light, light, color.a};
    }
    case Effect::Bright: return {brighter(color.r), brighter(color.g), brighter(color.b), color.a};
  }
  return color;
}

float Brush::scale() const { return glm::length(up); }

Color Brush::shaded(Color color) const {
  color = withEffect(color, effect, strength);
  return alpha == 1 ? color : color.withAlpha(float(color.a) / 255 * alpha);
}

void Brush::box(const Box& place, Color color, const Texture* texture, const Box& part) const {
  const auto corner = [&](glm::vec2 share) {  // `share` is (0, 0) at the box's lower left corner, (1, 1) at the upper right
    // Texture coordinates run downwards and points upwards, hence 1 - share.y.
    return Vertex{pixel(glm::mix(place.min, place.max, share)), color,
                  glm::mix(part.min, part.max, glm::vec2(share.x, 1 - share.y))};
  };
  glm::vec2 low(0), high(1);
  if (upright()) {
    // Draws only the visible part of a box that is much larger than the screen. Drawing the whole box without a GPU is slow.
    const glm::vec2 screen(painter.size()), from = pixel(place.min), size = pixel(place.max) - from;
    if (size.x > 2 * screen.x || size.y > 2 * screen.y) {
      // On a screen 1000 wide, a box from -500 to 2500 keeps the shares from 1/6 to 1/2. corner()
      // applies them to the texture as well, so the picture isn't squeezed.
      low = glm::clamp(-from / size, 0.0f, 1.0f);
      high = glm::clamp((screen - from) / size, 0.0f, 1.0f);
      if (low.x >= high.x || low.y >= high.y) return;
    }
  }
  std::array corners{corner(low), corner({high.x, low.y}), corner(high), corner({low.x, high.y})};
  // Whole pixels keep the edges of upright boxes sharp; turned boxes keep their exact corners.
  if (upright())
    for (auto& each : corners) each.at = glm::floor(each.at + 0.5f);
  painter.quads(corners, texture);
}

void Brush::fan(glm::vec2 middle, std::span<const glm::vec2> corners, Color color, const Texture* texture, const Box& place,
                const Box& part) const {
  const auto vertex = [&](glm::vec2 point) {
    const glm::vec2 share = (point - place.min) / place.size();
    return Vertex{pixel(point), color, part.min + glm::vec2(share.x, 1 - share.y) * part.size()};
  };
  std::vector<Vertex> vertices{vertex(middle)};
  std::vector<int> indices;
  for (const auto corner : corners) vertices.push_back(vertex(corner));
  // Vertex 0 is the middle. The fan doesn't close itself: four corners give three triangles, and
  // fewer than two give none.
  for (int i = 1; i + 1 < int(vertices.size()); ++i) indices.insert(indices.end(), {0, i, i + 1});
  painter.triangles(vertices, indices, texture);
}

}  // namespace ui
