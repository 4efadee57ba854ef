#include "engine/world/raster.h"

#include <algorithm>
#include <bit>
#include <cmath>
#include <cstring>
#include <glm/common.hpp>

#include "engine/parallel.h"
#include "engine/texture.h"

namespace world {

namespace {

// Interpolates a value over a triangle. Uses doubles, because floats aren't exact enough if a corner is far outside of the
// screen.
struct Slope {
  double first, x, y;  // value at the first corner, and its change per pixel to the right (x) and down (y)

  Slope(const Raster::Triangle& triangle, double a, double b, double c) : first(a) {
    const auto& [one, two, three] = triangle.points;
    const glm::dvec2 ab = two.at - one.at, ac = three.at - one.at;
    const double area = ab.x * ac.y - ac.x * ab.y;
    x = ((b - a) * ac.y - (c - a) * ab.y) / area;
    y = ((c - a) * ab.x - (b - a) * ac.x) / area;
  }
  static Slope nearness(const Raster::Triangle& triangle) {
    const auto& [one, two, three] = triangle.points;
    return {triangle, one.nearness, two.nearness, three.nearness};
  }
  float at(glm::vec2 fromFirst) const { return float(first + x * double(fromFirst.x) + y * double(fromFirst.y)); }
  float growth() const { return float(x); }
};

// Returns the number of the first pixel whose middle is at or after `place`. Limits the result to 0..size.
int pixel(float place, int size) {
  const float from = std::clamp(place - 0.5f, 0.0f, float(size));
  const int whole = int(from);
  return whole + (float(whole) < from);
}

constexpr int fine = 16;  // number of fractional bits in the fixed-point colour channels

// Bit mask for a pixel's red and blue. If the pixel is shifted right by 8 bits, the mask selects green and alpha.
constexpr std::uint32_t odd = 0x00ff00ff;

std::uint32_t scaled(std::uint32_t pixel, std::array<std::uint32_t, 3> by) {  // `by`: factors for red, green and blue; 256 is 1.0
  return ((pixel & 0xff) * by[0] >> 8) | (((pixel >> 8 & 0xff) * by[1] >> 8) << 8) | (((pixel >> 16 & 0xff) * by[2] >> 8) << 16);
}

std::uint32_t mixed(std::uint32_t one, std::uint32_t other, std::uint32_t part) {  // `part`: share of `other`; 256 is 100 %
  const std::uint32_t redBlue = ((one & odd) * (256 - part) + (other & odd) * part) >> 8 & odd;
  const std::uint32_t greenAlpha = ((one >> 8 & odd) * (256 - part) + (other >> 8 & odd) * part) & ~odd;
  return redBlue | greenAlpha;
}

// Alpha values of pixels outside and inside shadows. They ensure that overlapping shadows darken a pixel only once.
constexpr std::uint32_t opaque = 0xff000000, shaded = 0xfe000000;

}  // namespace

void Raster::clear(glm::ivec2 size) {
  size_ = size;
  const std::size_t width = std::size_t(size.x), height = std::size_t(size.y);
  pixels_.resize(width * height);
  nearness_.resize(width * height);
  constexpr std::size_t parts = 16;
  inParallel(parts, [&](int i) {
    const std::size_t from = height * std::size_t(i) / parts * width, to = height * std::size_t(i + 1) / parts * width;
    std::fill(pixels_.begin() + std::ptrdiff_t(from), pixels_.begin() + std::ptrdiff_t(to), opaque);
    std::fill(nearness_.begin() + std::ptrdiff_t(from), nearness_.begin() + std::ptrdiff_t(to), 0.0f);
  });
}

// Finds the pixels in `band` (some rows of the image) that the triangle covers. Calls `row` once for each row of them, with these
// arguments: index of the first pixel, number of pixels, and position of the first pixel's middle, relative to the triangle's
// first corner.
// There is no gap or overlap between neighbouring triangles, because both calculate their common side in the same way.
template <class Row>
void Raster::rows(const Triangle& triangle, Band band, const Row& row) {
  const glm::vec2 first = triangle.points[0].at;
  glm::vec2 top = first, middle = triangle.points[1].at, bottom = triangle.points[2].at;
  if (middle.y < top.y) std::swap(top, middle);
  if (bottom.y < top.y) std::swap(top, bottom);
  if (bottom.y < middle.y) std::swap(middle, bottom);

  const auto slant = [](glm::vec2 from, glm::vec2 to) { return to.y > from.y ? (to.x - from.x) / (to.y - from.y) : 0; };
  const float whole = slant(top, bottom), upper = slant(top, middle), lower = slant(middle, bottom);
  const int end = std::min(band.to, pixel(bottom.y, size_.y));
  for (int y = std::max(band.from, pixel(top.y, size_.y)); y < end; ++y) {
    const float at = float(y) + 0.5f;
    const float one = top.x + (at - top.y) * whole;
    const float other = at < middle.y ? top.x + (at - top.y) * upper : middle.x + (at - middle.y) * lower;
    const int from = pixel(std::min(one, other), size_.x), to = pixel(std::max(one, other), size_.x);
    if (from < to)
      row(std::size_t(y) * std::size_t(size_.x) + std::size_t(from), to - from, glm::vec2(float(from) + 0.5f, at) - first);
  }
}

// Draws the image in horizontal bands, because a band fits into the processor's cache.
void Raster::draw(const Triangles& triangles) {
  constexpr int height = 48;
  const std::size_t figures = triangles.figures.size(), lists = figures + triangles.plain.size();
  std::size_t count = triangles.sprites.size();
  for (const auto& some : triangles.figures) count += some.size();
  for (const auto& some : triangles.plain) count += some.size();
  const bool isQuick = count < 3000;

  bands_.resize(std::size_t(size_.y / height + 1));
  for (auto& band : bands_) band.resize(lists);
  const auto distribute = [&](const auto& some, std::size_t list) {
    for (auto& band : bands_) band[list].clear();
    for (const auto& triangle : some) {
      const auto [top, bottom] = std::minmax({triangle.points[0].at.y, triangle.points[1].at.y, triangle.points[2].at.y});
      for (int i = pixel(top, size_.y) / height; i <= pixel(bottom, size_.y) / height; ++i)
        bands_[std::size_t(i)][list].push_back(&triangle);
    }
  };
  const auto distributeList = [&](int i) {
    const std::size_t list = std::size_t(i);
    list < figures ? distribute(triangles.figures[list], list) : distribute(triangles.plain[list - figures], list);
  };
  inParallel(int(lists), distributeList, isQuick);

  const auto drawTriangle = [this](const Triangle& triangle, Band band) {
    const auto& [a, b, c] = triangle.colors;
    if (triangle.kind == Kind::Shadow) drawShadow(triangle, band);
    else if (triangle.kind == Kind::Textured) drawFigure(static_cast<const TexturedTriangle&>(triangle), band);
    else if (a == b && a == c) drawPlain(triangle, band);
    else drawBlended(triangle, band);
  };
  const auto drawBand = [&](int i) {
    const Band band{i * height, std::min((i + 1) * height, size_.y)};
    for (const auto& list : bands_[std::size_t(i)])
      for (const auto* triangle : list) drawTriangle(*triangle, band);
    for (const auto& triangle : triangles.sprites) drawSprite(triangle, band);
  };
  inParallel(int(bands_.size()), drawBand, isQuick);
}

void Raster::drawPlain(const Triangle& triangle, Band band) {
  const Slope nearness = Slope::nearness(triangle);
  const Pixel pixel = std::bit_cast<Pixel>(triangle.colors[0]) | opaque;
  rows(triangle, band, [&](std::size_t start, int count, glm::vec2 from) {
    Pixel* const __restrict shown = &pixels_[start];
    float* const __restrict seen = &nearness_[start];
    const float first = nearness.at(from), more = nearness.growth();
#pragma clang loop vectorize_width(4) interleave_count(1)
    for (int i = 0; i < count; ++i) {
      const float here = first + more * float(i);
      const bool nearer = here > seen[i];
      seen[i] = nearer ? here : seen[i];
      shown[i] = nearer ? pixel : shown[i];
    }
  });
}

void Raster::drawBlended(const Triangle& triangle, Band band) {
  const auto& [a, b, c] = triangle.colors;
  const Slope nearness = Slope::nearness(triangle);
  const Slope red(triangle, a.r, b.r, c.r), green(triangle, a.g, b.g, c.g), blue(triangle, a.b, b.b, c.b);
  rows(triangle, band, [&](std::size_t start, int count, glm::vec2 from) {
    Pixel* const __restrict shown = &pixels_[start];
    float* const __restrict seen = &nearness_[start];
    const float first = nearness.at(from), more = nearness.growth();
    const auto channel = [&](const Slope& slope) {
      // Limits only the row's first and last value, because all others are between them.
      const float one = std::clamp(slope.at(from), 0.0f, 255.0f);
      const float other = std::clamp(slope.at(from + glm::vec2(count - 1, 0)), 0.0f, 255.0f);
      return std::pair(int(one * (1 << fine)), count > 1 ? int((other - one) / float(count - 1) * (1 << fine)) : 0);
    };
    const auto [r, moreRed] = channel(red);
    const auto [g, moreGreen] = channel(green);
    const auto [b, moreBlue] = channel(blue);
#pragma clang loop vectorize_width(4) interleave_count(1)
    for (int i = 0; i < count; ++i) {
      const float here = first + more * float(i);
      const Pixel pixel = opaque | Pixel((b + moreBlue * i) >> fine) << 16 | Pixel((g + moreGreen * i) >> fine) << 8 |
                          Pixel((r + moreRed * i) >> fine);
      const bool nearer = here > seen[i];
      seen[i] = nearer ? here : seen[i];
      shown[i] = nearer ? pixel : shown[i];
    }
  });
}

void Raster::drawShadow(const Triangle& triangle, Band band) {
  constexpr float slack = 0.004f;  // tolerance, so that shadows also fall on thin objects such as roads
  const Slope nearness = Slope::nearness(triangle);
  const Color by = triangle.colors[0];
  const std::array<std::uint32_t, 3> light{by.r, by.g, by.b};
  rows(triangle, band, [&](std::size_t start, int count, glm::vec2 from) {
    Pixel* const __restrict shown = &pixels_[start];
    const float* const __restrict seen = &nearness_[start];
    const float first = nearness.at(from), more = nearness.growth();
#pragma clang loop vectorize_width(4) interleave_count(1)
    for (int i = 0; i < count; ++i) {
      const bool falls = std::abs(first + more * float(i) - seen[i]) <= seen[i] * slack && shown[i] >= opaque;
      shown[i] = falls ? shaded | scaled(shown[i], light) : shown[i];
    }
  });
}

namespace {

// Interpolates the texture coordinate multiplied by the nearness. With perspective, only this product changes evenly from pixel
// to pixel, not the coordinate itself.
Slope along(const Raster::TexturedTriangle& triangle, int axis) {
  const auto share = [&](std::size_t corner) {
    return triangle.places[corner][axis] * float(triangle.texture->size()[axis]) * triangle.points[corner].nearness;
  };
  return Slope(triangle, share(0), share(1), share(2));
}

// Returns the pixel of a repeated texture at this place. Far from the origin, rounding would lead out of the texture.
int wrapped(float place, int size) { return std::clamp(int(place - std::floor(place / float(size)) * float(size)), 0, size - 1); }

}  // namespace

// Calls `draw` for each pixel of the triangle that isn't hidden, with these arguments: its index, its position relative to the
// triangle's first corner, and the triangle's nearness there.
template <class Draw>
void Raster::unhidden(const Triangle& triangle, Band band, const Draw& draw) {
  const Slope nearness = Slope::nearness(triangle);
  rows(triangle, band, [&](std::size_t start, int count, glm::vec2 from) {
    for (int i = 0; i < count; ++i) {
      const glm::vec2 here = from + glm::vec2(i, 0);
      const float near = nearness.at(here);
      if (near > nearness_[start + std::size_t(i)]) draw(start + std::size_t(i), here, near);
    }
  });
}

void Raster::drawFigure(const TexturedTriangle& triangle, Band band) {
  const auto& [a, b, c] = triangle.colors;
  const Slope across = along(triangle, 0), down = along(triangle, 1);
  const Slope red(triangle, a.r, b.r, c.r), green(triangle, a.g, b.g, c.g), blue(triangle, a.b, b.b, c.b);
  const glm::ivec2 size = triangle.texture->size();
  const Color* const texels = triangle.texture->pixels().data();
  unhidden(triangle, band, [&](std::size_t pixel, glm::vec2 here, float near) {
    nearness_[pixel] = near;
    const auto light = [&](const Slope& slope) { return std::uint32_t(std::clamp(slope.at(here), 0.0f, 255.0f) * 256 / 255); };
    // Mixes the four nearest pixels of the texture.
    const glm::vec2 place = glm::vec2(across.at(here), down.at(here)) / near - 0.5f, first = glm::floor(place);
    const glm::vec2 share = (place - first) * 256.0f;
    const int left = wrapped(first.x, size.x), right = left + 1 < size.x ? left + 1 : 0;
    const int top = wrapped(first.y, size.y), bottom = top + 1 < size.y ? top + 1 : 0;
    const auto mixedIn = [&](int y) {
      const Color* const row = texels + std::ptrdiff_t(y) * size.x;
      return mixed(std::bit_cast<Pixel>(row[left]), std::bit_cast<Pixel>(row[right]), Pixel(share.x));
    };
    const Pixel texel = mixed(mixedIn(top), mixedIn(bottom), Pixel(share.y));
    pixels_[pixel] = opaque | scaled(texel, {light(red), light(green), light(blue)});
  });
}

void Raster::drawSprite(const TexturedTriangle& triangle, Band band) {
  const Texture& texture = *triangle.texture;
  const Slope across = along(triangle, 0), down = along(triangle, 1);
  const glm::vec2 last = glm::vec2(texture.size()) - 1.0f;
  unhidden(triangle, band, [&](std::size_t pixel, glm::vec2 here, float near) {
    glm::vec2 place = glm::vec2(across.at(here), down.at(here)) / near;
    if (triangle.tileSize.x != 0) place = triangle.tileFrom + glm::mod(place - triangle.tileFrom, triangle.tileSize);
    const Color color = texture.at(glm::ivec2(glm::clamp(place, glm::vec2(0), last))) * triangle.colors[0];
    if (color.a == 0) return;
    if (color.a > 127) nearness_[pixel] = near;
    pixels_[pixel] = mixed(pixels_[pixel], std::bit_cast<Pixel>(color), color.a + (color.a >> 7)) | opaque;
  });
}

void Raster::averageWith(const Raster& sample, int count) {
  const Pixel part = Pixel(256 / count);
  const std::size_t width = std::size_t(size_.x);
  inParallel(size_.y, [&](int row) {
    const std::size_t start = std::size_t(row) * width;
    Pixel* const __restrict shown = &pixels_[start];
    const Pixel* const __restrict other = &sample.pixels_[start];
    const float* const __restrict there = &sample.nearness_[start];
#pragma clang loop vectorize(enable)
    for (std::size_t x = 0; x < width; ++x) {
      const Pixel both = (mixed(shown[x], other[x], part) & ~opaque) | (shown[x] & opaque);
      shown[x] = there[x] > 0 ? both : shown[x];
    }
  });
}

void Raster::take(const Raster& other, const Tiles::Area& area) {
  for (int y = area.min.y; y < area.max.y; ++y) {
    const auto start = std::ptrdiff_t(y) * size_.x + area.min.x, end = start + area.max.x - area.min.x;
    std::copy(other.pixels_.begin() + start, other.pixels_.begin() + end, pixels_.begin() + start);
    std::copy(other.nearness_.begin() + start, other.nearness_.begin() + end, nearness_.begin() + start);
  }
}

void Raster::copyRow(glm::ivec2 from, int count, Color* to, Color empty, const Mist& mist) const {
  const std::size_t start = std::size_t(from.y) * std::size_t(size_.x) + std::size_t(from.x);
  const Pixel* const shown = &pixels_[start];
  const float* const seen = &nearness_[start];
  const auto nothing = std::bit_cast<Pixel>(empty), fog = std::bit_cast<Pixel>(mist.color);
  const float begin = mist.from, growth = mist.growth;
  std::vector<Pixel> pixels(std::size_t(count), 0);
#pragma clang loop vectorize(enable)
  for (std::size_t x = 0; x < pixels.size(); ++x) {
    const float thickness = (1 / seen[x] - begin) * growth * 256;
    const Pixel part = Pixel(int(thickness < 0 ? 0 : thickness > 256 ? 256 : thickness));
    pixels[x] = seen[x] > 0 ? mixed(shown[x], fog, part) | opaque : nothing;
  }
  std::memcpy(to, pixels.data(), pixels.size() * sizeof(Pixel));
}

}  // namespace world
