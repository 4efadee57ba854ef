#include "engine/scaled_sprites.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/common.hpp>
#include <glm/vector_relational.hpp>
#include <vector>

bool ScaledSprites::draw(std::uint64_t texture, SDL_Texture* from, std::span<const Vertex> corners,
                         std::span<const int> indices) {
  if (corners.size() != 4) return false;
  const Vertex &a = corners[0], &b = corners[1], &c = corners[2], &d = corners[3];
  const bool upright = a.at.y == b.at.y && b.at.x == c.at.x && c.at.y == d.at.y && d.at.x == a.at.x;
  const bool plain = a.color == b.color && a.color == c.color && a.color == d.color;
  const glm::vec2 min = glm::min(a.at, c.at), size = glm::max(a.at, c.at) - min;
  if (!upright || !plain || min != glm::floor(min) || size != glm::floor(size) || std::min(size.x, size.y) < 1) return false;
  glm::ivec2 whole{1};
  SDL_QueryTexture(from, nullptr, nullptr, &whole.x, &whole.y);
  const glm::vec2 part = glm::abs(c.texture - a.texture) * glm::vec2(whole);
  if (std::abs(part.x - size.x) < 0.01f && std::abs(part.y - size.y) < 0.01f) return false;

  const auto rising = glm::lessThan(a.at, c.at);  // a mirrored part is another picture
  const glm::vec2 low = glm::mix(c.texture, a.texture, rising), high = glm::mix(a.texture, c.texture, rising);
  SDL_BlendMode mixed;
  SDL_GetTextureBlendMode(from, &mixed);
  auto& [scaled, used] = all_[{texture, size.x, size.y, low.x, low.y, high.x, high.y}];
  used = pictures_;
  if (!scaled) {
    SDL_Rect clip;
    SDL_RenderGetClipRect(&renderer_, &clip);
    scaled.reset(SDL_CreateTexture(&renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET, int(size.x), int(size.y)));
    if (!scaled || SDL_SetRenderTarget(&renderer_, scaled.get()) != 0) return scaled.reset(), false;
    std::array<Vertex, 4> moved{a, b, c, d};
    for (auto& corner : moved) corner.at -= min, corner.color = Color::white;
    SDL_SetTextureBlendMode(from, SDL_BLENDMODE_NONE);
    SDL_RenderGeometryRaw(&renderer_, from, &moved[0].at.x, sizeof(Vertex), reinterpret_cast<const SDL_Color*>(&moved[0].color),
                          sizeof(Vertex), &moved[0].texture.x, sizeof(Vertex), 4, indices.data(), int(indices.size()),
                          sizeof(int));
    SDL_SetRenderTarget(&renderer_, nullptr);
    pixels_ += size.x * size.y;
    SDL_RenderSetClipRect(&renderer_, &clip);
  }
  SDL_SetTextureBlendMode(scaled.get(), mixed);
  SDL_SetTextureColorMod(scaled.get(), a.color.r, a.color.g, a.color.b);
  SDL_SetTextureAlphaMod(scaled.get(), a.color.a);
  const SDL_Rect to{int(min.x), int(min.y), int(size.x), int(size.y)};
  SDL_RenderCopy(&renderer_, scaled.get(), nullptr, &to);
  return true;
}

void ScaledSprites::forgetOldest() {
  ++pictures_;
  constexpr float most = 4 << 20;  // pixels: a few screens full
  while (pixels_ > most) {
    const auto oldest = std::ranges::min_element(all_, {}, [](const auto& entry) { return entry.second.used; });
    pixels_ -= std::get<1>(oldest->first) * std::get<2>(oldest->first);
    all_.erase(oldest);
  }
}
