#pragma once
// Fills triangles into a picture in memory: near ones hide far ones, in whatever order they come.
#include <array>
#include <cstdint>
#include <glm/vec2.hpp>
#include <vector>

#include "engine/color.h"
#include "engine/tiles.h"

class Texture;

namespace world {

class Raster {
public:
  struct Point {
    glm::vec2 at;    // pixels, from the top left
    float nearness;  // above 0, linear on the screen: 1 / distance
  };
  struct Triangle {
    std::array<Point, 3> points;
    std::array<Color, 3> colors;
    bool shadow = false;  // darkens what lies there to the first colour; once, however many shadows fall on it
  };
  struct Picture : Triangle {         // tinted in the first colour
    std::array<glm::vec2, 3> places;  // of the points on the texture, 0..1
    const Texture* texture;
    glm::vec2 tileFrom{0}, tileSize{0};  // the pixels of the texture that repeat, if any
  };

  void clear(glm::ivec2 size);
  // Pictures come last. One that is half transparent hides nothing that follows it: far ones first.
  void draw(const std::vector<std::vector<Triangle>>& triangles, const std::vector<Picture>& pictures);

  // Mixes in the same view from a fraction of a pixel aside, as the `count`th one: edges become smooth.
  void add(const Raster& sample, int count);

  struct Mist {
    Color color;
    float from, growth;  // the distance at which it begins, and how it thickens from there on; 1 is all of it
  };
  // A part of one row as it was drawn, in the mist; `empty` where there is nothing.
  void copyRow(glm::ivec2 from, int count, Color* to, Color empty, const Mist& mist) const;
  void take(const Raster& other, const Tiles::Area& area);  // of the same size

  glm::ivec2 size() const { return size_; }

private:
  // A colour in one piece, as it lies in memory: much faster to choose and to change than its four parts.
  using Pixel = std::uint32_t;
  struct Band {  // of rows
    int from, to;
  };

  glm::ivec2 size_{0};
  std::vector<Pixel> pixels_;
  std::vector<float> nearness_;                      // 0 where there is nothing
  std::vector<std::vector<const Triangle*>> bands_;  // what reaches into each, while it is drawn

  void drawPlain(const Triangle& triangle, Band band);
  void drawBlended(const Triangle& triangle, Band band);
  void drawShadow(const Triangle& triangle, Band band);
  void drawPicture(const Picture& picture, Band band);
  template <class Row>
  void rows(const Triangle& triangle, Band band, const Row& row);
};

}  // namespace world
