#include "engine/world/raster.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>

#include "engine/texture.h"

namespace world {

namespace {

// A value that is linear over the screen, given at the corners of a triangle. Of one that reaches past the viewer the
// corners lie far outside: floats would lose the part that is seen.
struct Slope {
  double first, x, y;  // at the first corner, and its growth for each pixel

  Slope(const Raster::Triangle& triangle, double a, double b, double c) : first(a) {
    const glm::dvec2 ab = triangle[1].at - triangle[0].at, ac = triangle[2].at - triangle[0].at;
    const double area = ab.x * ac.y - ac.x * ab.y;
    x = ((b - a) * ac.y - (c - a) * ab.y) / area;
    y = ((c - a) * ab.x - (b - a) * ac.x) / area;
  }
  float at(glm::vec2 fromFirst) const { return float(first + x * double(fromFirst.x) + y * double(fromFirst.y)); }
  float growth() const { return float(x); }
};

// The first pixel whose middle lies at this place or beyond, within the picture.
int pixel(float place, int size) { return int(std::ceil(std::clamp(place - 0.5f, -1.0f, float(size)))); }

constexpr int fine = 1 << 16;  // channels are counted in such parts while they change along a row

}  // namespace

void Raster::clear(glm::ivec2 size) {
  size_ = size;
  const auto count = std::size_t(size.x) * std::size_t(size.y);
  colors_.assign(count, Color::black);
  nearness_.assign(count, 0);
}

// Calls row(index of its first pixel, how many, where its first middle lies from the first corner). Triangles that share
// a side compute it from the same two points, so that no pixel between them is left out, and none is filled twice.
template <class Row>
void Raster::rows(const Triangle& triangle, const Row& row) {
  std::array<glm::vec2, 3> corners{triangle[0].at, triangle[1].at, triangle[2].at};
  auto& [top, middle, bottom] = corners;
  if (middle.y < top.y) std::swap(top, middle);
  if (bottom.y < top.y) std::swap(top, bottom);
  if (bottom.y < middle.y) std::swap(middle, bottom);

  const auto slant = [](glm::vec2 from, glm::vec2 to) { return to.y > from.y ? (to.x - from.x) / (to.y - from.y) : 0; };
  const float whole = slant(top, bottom), upper = slant(top, middle), lower = slant(middle, bottom);
  const int end = std::max(0, pixel(bottom.y, size_.y));
  for (int y = std::max(0, pixel(top.y, size_.y)); y < end; ++y) {
    const float at = float(y) + 0.5f;
    const float one = top.x + (at - top.y) * whole;
    const float other = at < middle.y ? top.x + (at - top.y) * upper : middle.x + (at - middle.y) * lower;
    const int from = std::max(0, pixel(std::min(one, other), size_.x)), to = pixel(std::max(one, other), size_.x);
    if (from < to) row(std::size_t(y) * std::size_t(size_.x) + std::size_t(from), to - from, glm::vec2(float(from) + 0.5f, at) - triangle[0].at);
  }
}

void Raster::fill(const Triangle& triangle, Color color) {
  const Slope nearness(triangle, triangle[0].nearness, triangle[1].nearness, triangle[2].nearness);
  rows(triangle, [&](std::size_t start, int count, glm::vec2 from) {
    Color* const colors = &colors_[start];
    float* const seen = &nearness_[start];
    const float first = nearness.at(from);
    for (int i = 0; i < count; ++i) {
      const float here = first + nearness.growth() * float(i);
      const bool nearer = here > seen[i];
      seen[i] = nearer ? here : seen[i];
      colors[i] = nearer ? color : colors[i];
    }
  });
}

void Raster::fill(const Triangle& triangle, const std::array<Color, 3>& colors) {
  const auto& [a, b, c] = colors;
  const Slope nearness(triangle, triangle[0].nearness, triangle[1].nearness, triangle[2].nearness);
  const Slope red(triangle, a.r, b.r, c.r), green(triangle, a.g, b.g, c.g), blue(triangle, a.b, b.b, c.b);
  rows(triangle, [&](std::size_t start, int count, glm::vec2 from) {
    Color* const shown = &colors_[start];
    float* const seen = &nearness_[start];
    const float first = nearness.at(from);
    const auto channel = [&](const Slope& slope) {  // kept in range at both ends, and so between them
      const float one = std::clamp(slope.at(from), 0.0f, 255.0f);
      const float other = std::clamp(slope.at(from + glm::vec2(count - 1, 0)), 0.0f, 255.0f);
      return std::pair(int(one * fine), count > 1 ? int((other - one) / float(count - 1) * fine) : 0);
    };
    const auto [r, moreRed] = channel(red);
    const auto [g, moreGreen] = channel(green);
    const auto [b, moreBlue] = channel(blue);
    for (int i = 0; i < count; ++i) {
      const float here = first + nearness.growth() * float(i);
      if (here <= seen[i]) continue;
      seen[i] = here;
      shown[i] = {std::uint8_t((r + moreRed * i) / fine), std::uint8_t((g + moreGreen * i) / fine), std::uint8_t((b + moreBlue * i) / fine), 255};
    }
  });
}

void Raster::shade(const Triangle& triangle, Color by) {
  constexpr float slack = 0.002f;       // shadows also lie on what is as thin as a road
  constexpr std::uint8_t shaded = 254;  // marks the pixel
  const Slope nearness(triangle, triangle[0].nearness, triangle[1].nearness, triangle[2].nearness);
  rows(triangle, [&](std::size_t start, int count, glm::vec2 from) {
    const float first = nearness.at(from);
    for (int i = 0; i < count; ++i) {
      Color& color = colors_[start + std::size_t(i)];
      const float seen = nearness_[start + std::size_t(i)];
      if (color.a == shaded || std::abs(first + nearness.growth() * float(i) - seen) > seen * slack) continue;
      color = color * by;
      color.a = shaded;
    }
  });
}

void Raster::fill(const Triangle& triangle, const std::array<glm::vec2, 3>& places, const Texture& texture, Color tint) {
  const Slope nearness(triangle, triangle[0].nearness, triangle[1].nearness, triangle[2].nearness);
  const auto along = [&](int axis) {  // a place on the texture isn't linear on the screen, but its share of the nearness is
    const auto share = [&](std::size_t corner) { return places[corner][axis] * float(texture.size()[axis]) * triangle[corner].nearness; };
    return Slope(triangle, share(0), share(1), share(2));
  };
  const Slope across = along(0), down = along(1);
  const glm::vec2 last = glm::vec2(texture.size()) - 1.0f;
  rows(triangle, [&](std::size_t start, int count, glm::vec2 from) {
    for (int i = 0; i < count; ++i) {
      const glm::vec2 here = from + glm::vec2(i, 0);
      const float near = nearness.at(here);
      float& seen = nearness_[start + std::size_t(i)];
      if (near <= seen) continue;
      const Color color = texture.at(glm::ivec2(glm::clamp(glm::vec2(across.at(here), down.at(here)) / near, glm::vec2(0), last))) * tint;
      if (color.a == 0) continue;
      if (color.a > 127) seen = near;
      Color& shown = colors_[start + std::size_t(i)];
      shown = shown.mixed({color.r, color.g, color.b, 255}, float(color.a) / 255);
    }
  });
}

}  // namespace world
