#pragma once
// Draws triangles into an image in memory, with a depth buffer.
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
    float nearness;  // higher if nearer: 1 / distance, or 1 - distance / farClip for an orthographic camera
  };
  // A shadow multiplies the image by the first colour. Overlapping shadows darken a pixel only once.
  enum class Kind : std::uint8_t { Plain, Shadow, Textured };
  struct Triangle {
    std::array<Point, 3> points;
    std::array<Color, 3> colors;
    Kind kind = Kind::Plain;
  };
  struct TexturedTriangle : Triangle {  // the colours tint the texture
    std::array<glm::vec2, 3> places;    // positions of the three points on the texture, as fractions of its size
    const Texture* texture;
    glm::vec2 tileFrom{0}, tileSize{0};  // area of the texture that is repeated, in pixels; size 0: nothing is repeated
  };

  void clear(glm::ivec2 size);
  struct Triangles {
    std::vector<std::vector<TexturedTriangle>> figures;  // opaque; without tiles
    std::vector<std::vector<Triangle>> plain;            // shadows come last
    std::vector<TexturedTriangle> sprites;  // can be transparent, so the caller must sort them from back to front; use colors[0]
  };
  void draw(const Triangles& triangles);

  // Smooths edges. This image becomes the average of `count` images of the same view, each shifted by a fraction of a pixel.
  // `sample` is the newest of them; this image already contains the average of the others.
  void averageWith(const Raster& sample, int count);

  struct Mist {
    Color color;
    float from, growth;  // mist begins at the distance `from`, and hides everything at `from` + 1 / `growth`
  };
  // Copies `count` pixels of a row into the array `to` and adds the mist. Pixels where nothing was drawn, or only something with
  // an opacity below 50 %, get the colour `empty`.
  void copyRow(glm::ivec2 from, int count, Color* to, Color empty, const Mist& mist) const;
  void take(const Raster& other, const Tiles::Area& area);  // copies an area of another raster of the same size

  glm::ivec2 size() const { return size_; }

private:
  // A colour as one number. This is much faster to process than four separate channels.
  using Pixel = std::uint32_t;
  struct Band {  // a range of rows
    int from, to;
  };

  glm::ivec2 size_{0};
  std::vector<Pixel> pixels_;
  std::vector<float> nearness_;  // 0 where nothing was drawn, or only something with an opacity below 50 %
  // Triangles of each band, in one list for each list in Triangles. A member, so that draw() can reuse the memory.
  std::vector<std::vector<std::vector<const Triangle*>>> bands_;

  void drawPlain(const Triangle& triangle, Band band);
  void drawBlended(const Triangle& triangle, Band band);
  void drawShadow(const Triangle& triangle, Band band);
  void drawFigure(const TexturedTriangle& triangle, Band band);
  void drawSprite(const TexturedTriangle& triangle, Band band);
  template <class Row>
  void rows(const Triangle& triangle, Band band, const Row& row);
  template <class Draw>
  void unhidden(const Triangle& triangle, Band band, const Draw& draw);
};

}  // namespace world
