#pragma once
// Draws triangles into an image in memory. Near triangles hide far ones, whichever is drawn first.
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
    glm::vec2 at;    // pixels from the top left
    float nearness;  // above 0, higher if nearer, and linear on the screen: 1 / distance
  };
  struct Triangle {
    std::array<Point, 3> points;
    std::array<Color, 3> colors;
    bool shadow = false;  // darkens the image by the first colour; overlapping shadows count only once
  };
  struct Picture : Triangle {         // a triangle with a texture, tinted by the first colour
    std::array<glm::vec2, 3> places;  // places of the points on the texture, 0..1
    const Texture* texture;
    glm::vec2 tileFrom{0}, tileSize{0};  // the part of the texture that repeats, in pixels; not set: nothing repeats
  };

  void clear(glm::ivec2 size);
  // Draws triangles, then pictures. A picture is blended with everything drawn before it, so the farthest picture must come
  // first.
  void draw(const std::vector<std::vector<Triangle>>& triangles, const std::vector<Picture>& pictures);

  // Smooths edges: adds the same view, shifted by a fraction of a pixel, as sample number `count`.
  void add(const Raster& sample, int count);

  struct Mist {
    Color color;
    float from, growth;  // distance at which the mist begins, and its growth per unit of distance; mist of 1 hides everything
  };
  // Copies a part of one row and adds the mist. Pixels where nothing was drawn become `empty`.
  void copyRow(glm::ivec2 from, int count, Color* to, Color empty, const Mist& mist) const;
  void take(const Raster& other, const Tiles::Area& area);  // copies an area of another raster of the same size

  glm::ivec2 size() const { return size_; }

private:
  // A colour as one number, which is much faster to process than four channels.
  using Pixel = std::uint32_t;
  struct Band {  // a range of rows
    int from, to;
  };

  glm::ivec2 size_{0};
  std::vector<Pixel> pixels_;
  std::vector<float> nearness_;                      // 0 where nothing was drawn
  std::vector<std::vector<const Triangle*>> bands_;  // the triangles in each band, while drawing

  void drawPlain(const Triangle& triangle, Band band);
  void drawBlended(const Triangle& triangle, Band band);
  void drawShadow(const Triangle& triangle, Band band);
  void drawPicture(const Picture& picture, Band band);
  template <class Row>
  void rows(const Triangle& triangle, Band band, const Row& row);
};

}  // namespace world
