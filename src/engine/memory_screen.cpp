#include "engine/memory_screen.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/vector_relational.hpp>
#include <stdexcept>

#include "engine/blend.h"

namespace {

MemoryScreen* screen = nullptr;

}  // namespace

MemoryScreen::MemoryScreen(glm::ivec2 size)
    : surface_(SDL_CreateRGBSurfaceWithFormat(0, size.x, size.y, 32, SDL_PIXELFORMAT_RGBA32)),
      renderer_(surface_ ? SDL_CreateSoftwareRenderer(surface_.get()) : nullptr) {
  if (!renderer_) throw std::runtime_error(std::string("can't draw in memory: ") + SDL_GetError());
  // When the surface is copied to a window, its pixels replace those of the window.
  SDL_SetSurfaceBlendMode(surface_.get(), SDL_BLENDMODE_NONE);
  screen = this;
}

MemoryScreen::~MemoryScreen() {
  if (screen == this) screen = nullptr;
}

MemoryScreen* MemoryScreen::current() { return screen; }

Color* MemoryScreen::at(int x, int y) const {
  return reinterpret_cast<Color*>(static_cast<char*>(surface_->pixels) + y * surface_->pitch) + x;
}

void MemoryScreen::fill(const SDL_Rect& area, Color color) {
  for (int y = area.y; y < area.y + area.h; ++y) blendRow(at(area.x, y), area.w, color);
}

bool MemoryScreen::draw(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip) {
  const Vertex &a = corners[0], &b = corners[1], &c = corners[2], &d = corners[3];
  const bool upright = a.at.y == b.at.y && b.at.x == c.at.x && c.at.y == d.at.y && d.at.x == a.at.x;
  if (!upright) return drawRotated(corners, source, clip);
  if (a.color != b.color || c.color != d.color) return false;

  const glm::vec2 low = glm::min(a.at, c.at), high = glm::max(a.at, c.at);
  const glm::ivec2 min(glm::floor(low)), size(high - low);
  const SDL_Rect place{min.x, min.y, size.x, size.y};
  SDL_Rect part;
  if (!SDL_IntersectRect(&place, &clip, &part)) return true;
  const auto tint = [&](int y) {  // the corners' colour, interpolated for the pixel row `y`
    return a.color == c.color ? a.color : c.color.mixed(a.color, (float(y) + 0.5f - c.at.y) / (a.at.y - c.at.y));
  };
  const auto fill = [&](Color color) {
    for (int y = part.y; y < part.y + part.h; ++y) blendRow(at(part.x, y), part.w, color * tint(y));
    return true;
  };
  if (!source) return fill(Color::white);

  // Positions in the texture: `from` is drawn at the rectangle's top left corner, `to` at its bottom right corner. If the image
  // is mirrored, `from` can be greater than `to`.
  const auto rising = glm::lessThan(a.at, c.at);
  const auto pixel = [&](glm::vec2 share) { return glm::ivec2(glm::floor(share * glm::vec2(source->size) + 0.5f)); };
  const glm::ivec2 from = pixel(glm::mix(c.texture, a.texture, rising)), to = pixel(glm::mix(a.texture, c.texture, rising));
  if (glm::any(glm::lessThan(glm::min(from, to), glm::ivec2(0))) || glm::any(glm::greaterThan(glm::max(from, to), source->size)))
    return false;
  const Color* first;
  int width = source->size.x;
  if (to - from == size) {
    first = source->pixels + std::ptrdiff_t(from.y) * width + from.x;
  } else {
    const bool cached = low == glm::floor(low) && high == glm::floor(high);
    const auto& sprite = scaled.get(size, {source->pixels, source->size, source->version, from, to}, cached);
    if (sprite.plain) return fill(sprite.pixels.front());
    first = sprite.pixels.data();
    width = size.x;
  }
  for (int y = part.y; y < part.y + part.h; ++y) {
    const Color* const row = first + std::ptrdiff_t(y - min.y) * width + (part.x - min.x);
    const Color color = tint(y);
    if (source->opaque && color == Color::white) std::copy_n(row, part.w, at(part.x, y));
    else blendRow(at(part.x, y), part.w, row, color);
  }
  return true;
}

// Draws a parallelogram, such as a rotated rectangle. Returns false for shapes that SDL must draw.
bool MemoryScreen::drawRotated(std::span<const Vertex> corners, const Source* source, const SDL_Rect& clip) {
  const Vertex &a = corners[0], &b = corners[1], &c = corners[2], &d = corners[3];
  const glm::vec2 right = b.at - a.at, up = d.at - a.at;
  const float area = right.x * up.y - right.y * up.x;
  const bool plain = a.color == b.color && a.color == c.color && a.color == d.color;
  if (!plain || area == 0 || glm::distance(a.at + c.at, b.at + d.at) > 0.5f) return false;

  const auto texel = [&](glm::vec2 share) { return source ? share * glm::vec2(source->size) : glm::vec2(0); };
  const glm::vec2 first = texel(a.texture), across = texel(b.texture - a.texture), along = texel(d.texture - a.texture);
  const auto [top, bottom] = std::minmax({a.at.y, b.at.y, c.at.y, d.at.y});
  for (int y = std::max(clip.y, int(top)); y < std::min(clip.y + clip.h, int(bottom) + 1); ++y) {
    // A pixel's two coordinates are measured along two sides of the shape. Inside the shape, both are from 0 to 1. `start` has
    // the coordinates of the first pixel in this row of the screen, `step` the difference to the next pixel.
    const glm::vec2 from = glm::vec2(0.5f, float(y) + 0.5f) - a.at, step = glm::vec2(up.y, -right.y) / area;
    const glm::vec2 start = glm::vec2(from.x * up.y - from.y * up.x, right.x * from.y - right.y * from.x) / area;
    float begin = float(clip.x), end = float(clip.x + clip.w);
    for (const int side : {0, 1}) {
      if (step[side] == 0 && (start[side] < 0 || start[side] >= 1)) end = begin;
      if (step[side] == 0) continue;
      const auto [enter, leave] = std::minmax({-start[side] / step[side], (1 - start[side]) / step[side]});
      begin = std::max(begin, std::ceil(enter));
      end = std::min(end, std::ceil(leave));
    }
    if (begin >= end) continue;
    const int x = int(begin), count = int(end) - x;
    if (!source) {
      blendRow(at(x, y), count, a.color);
      continue;
    }
    row_.resize(std::size_t(count));
    for (int i = 0; i < count; ++i) {
      const glm::vec2 place = start + step * float(x + i);
      const glm::ivec2 pixel =
          glm::clamp(glm::ivec2(first + across * place.x + along * place.y), glm::ivec2(0), source->size - 1);
      row_[std::size_t(i)] = source->pixels[std::ptrdiff_t(pixel.y) * source->size.x + pixel.x];
    }
    blendRow(at(x, y), count, row_.data(), a.color);
  }
  return true;
}
