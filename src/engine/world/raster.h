#pragma once
// Fills triangles into a picture in memory: near ones hide far ones, in whatever order they come.
#include <array>
#include <cstdint>
#include <glm/vec2.hpp>
#include <vector>

#include "engine/color.h"

class Texture;

namespace world {

class Raster {
public:
  struct Point {
    glm::vec2 at;    // pixels, from the top left
    float nearness;  // above 0, linear on the screen: 1 / distance
  };
  using Triangle = std::array<Point, 3>;

  void clear(glm::ivec2 size);

  void fill(const Triangle& triangle, Color color);
  void fill(const Triangle& triangle, const std::array<Color, 3>& colors);
  // Darkens what lies there, once, however many shadows fall on it.
  void shade(const Triangle& triangle, Color by);
  // What is half transparent hides nothing that comes later: far ones first.
  void fill(const Triangle& triangle, const std::array<glm::vec2, 3>& places, const Texture& texture, Color tint);

  glm::ivec2 size() const { return size_; }
  const std::vector<Color>& colors() const { return colors_; }
  const std::vector<float>& nearness() const { return nearness_; }  // 0 where there is nothing

private:
  glm::ivec2 size_{0};
  std::vector<Color> colors_;
  std::vector<float> nearness_;

  template <class Row>
  void rows(const Triangle& triangle, const Row& row);
};

}  // namespace world
