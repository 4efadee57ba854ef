/*
 * Stretches parts of textures to a requested size and keeps the results in a map, so that drawing
 * the same part in the same size again needs no scaling. get() marks the cached entry it returns
 * with the current frame number. forgetOldest() advances this number and removes the entries that
 * were used longest ago.
 */
#include "engine/scaled_sprites.h"

#include <SDL.h>

#include <algorithm>
#include <glm/common.hpp>

#include "engine/owned.h"

namespace {

using Surface = Owned<SDL_Surface, SDL_FreeSurface>;

Surface around(const Color* pixels, glm::ivec2 size) {
  return Surface(SDL_CreateRGBSurfaceWithFormatFrom(const_cast<Color*>(pixels), size.x, size.y, 32, size.x * int(sizeof(Color)),
                                                    SDL_PIXELFORMAT_RGBA32));
}

void scale(const ScaledSprites::Part& part, glm::ivec2 size, ScaledSprites::Scaled& made) {
  auto& to = made.pixels;
  to.assign(std::size_t(size.x) * std::size_t(size.y), Color::clear);
  // Mirrored corners are put in order here, and the result is reversed below: from.x = 30 and to.x
  // = 10 give a source that starts at 10 and is 20 wide.
  const glm::ivec2 from = glm::min(glm::min(part.from, part.to), part.texture - 1),
                   count = glm::max(glm::abs(part.to - part.from), 1);
  const SDL_Rect source{from.x, from.y, count.x, count.y}, whole{0, 0, size.x, size.y};
  const Surface texture = around(part.pixels, part.texture), scaled = around(to.data(), size);
  if (texture && scaled) SDL_SoftStretchLinear(texture.get(), &source, scaled.get(), &whole);
  const auto row = [&](int y) { return to.begin() + std::ptrdiff_t(y) * size.x; };
  for (int y = 0; part.to.x < part.from.x && y < size.y; ++y) std::reverse(row(y), row(y + 1));
  // An odd height leaves the middle row alone: of 5 rows, 0 and 4 change places, then 1 and 3.
  for (int y = 0; part.to.y < part.from.y && y < size.y / 2; ++y) std::swap_ranges(row(y), row(y + 1), row(size.y - 1 - y));
  made.plain = std::ranges::all_of(to, [&](Color color) { return color == to.front(); });
}

}  // namespace

const ScaledSprites::Scaled& ScaledSprites::get(glm::ivec2 size, const Part& part, bool cached) {
  if (!cached) return scale(part, size, uncached_), uncached_;
  Scaled& scaled = all_[{part.version, size.x, size.y, part.from.x, part.from.y, part.to.x, part.to.y}];
  scaled.used = frame_;
  if (scaled.pixels.empty()) {
    scale(part, size, scaled);
    pixels_ += scaled.pixels.size();
  }
  return scaled;
}

void ScaledSprites::forgetOldest() {
  ++frame_;
  constexpr std::size_t most = 4 << 20;  // pixels of about two Full HD screens
  // The map can't become empty in this loop, because pixels_ is the sum over its entries.
  while (pixels_ > most) {
    const auto oldest = std::ranges::min_element(all_, {}, [](const auto& entry) { return entry.second.used; });
    pixels_ -= oldest->second.pixels.size();
    all_.erase(oldest);
  }
}
