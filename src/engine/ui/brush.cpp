#include "engine/ui/brush.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

namespace ui {

Color withEffect(Color color, Effect effect, float strength) {
  const auto brighter = [strength](std::uint8_t value) { return std::uint8_t(std::clamp(float(value) * strength, 0.0f, 255.0f)); };
  switch (effect) {
    case Effect::None: return color;
    case Effect::Gray: {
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
  std::array corners{Vertex{pixel(place.min), color, {part.min.x, part.max.y}}, Vertex{pixel({place.max.x, place.min.y}), color, part.max},
                     Vertex{pixel(place.max), color, {part.max.x, part.min.y}}, Vertex{pixel({place.min.x, place.max.y}), color, part.min}};
  if (upright())
    for (auto& corner : corners) corner.at = glm::floor(corner.at + 0.5f);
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
  for (int i = 1; i + 1 < int(vertices.size()); ++i) indices.insert(indices.end(), {0, i, i + 1});
  painter.triangles(vertices, indices, texture);
}

}  // namespace ui
