/*
 * Computes changed copies of sprites and shares them through a map of weak pointers. The map keeps
 * no texture alive: each ShownSprite owns its copy through made_, and a copy goes away with its
 * last user. ShownSprite::of() asks the map only when the sprite, effect or strength differs from
 * its last result, so drawing the same thing again costs a few comparisons.
 */
#include "engine/ui/effects.h"

#include <cmath>
#include <glm/common.hpp>
#include <map>
#include <tuple>

namespace ui {

namespace {

std::shared_ptr<const Texture> changed(const Sprite& sprite, Effect effect, float strength) {
  const Texture& source = *sprite.texture;
  // A fractional size is rounded up, so the loop may reach past the texture; the clamp to `last`
  // then repeats the edge pixel.
  const glm::ivec2 size(glm::max(glm::ceil(sprite.size), 1.0f)), last = source.size() - 1;
  // The sprite's position counts from the bottom, the pixel rows from the top. With a texture 100
  // high, a sprite at y = 10 and 20 high begins in row 100 - 10 - 20 = 70.
  const glm::ivec2 topLeft(int(sprite.at.x), source.size().y - int(sprite.at.y) - size.y);
  auto texture = std::make_shared<Texture>(size);
  auto& pixels = texture->edit();
  for (int y = 0, i = 0; y < size.y; ++y)
    for (int x = 0; x < size.x; ++x, ++i)
      pixels[std::size_t(i)] =
          withEffect(source.at(glm::clamp(topLeft + glm::ivec2(x, y), glm::ivec2(0), last)), effect, strength);
  return texture;
}

// Returns a copy of the sprite's pixels with this effect, or null while the pixels are being loaded.
std::shared_ptr<const Texture> shared(const Sprite& sprite, Effect effect, float strength) {
  using Key = std::tuple<const Texture*, float, float, float, float, Effect, float>;
  // The key holds just the address of the source, and a new texture may get the address of a
  // destroyed one. The weak pointer to the source reveals this, so the old copy isn't used for the
  // new texture.
  struct Kept {
    std::weak_ptr<const Texture> source, made;
  };
  static std::map<Key, Kept> all;
  // Drops entries whose copy is gone. Those in use stay, so the map can grow beyond 256.
  if (all.size() > 256) std::erase_if(all, [](const auto& entry) { return entry.second.made.expired(); });

  auto& kept = all[{sprite.texture.get(), sprite.at.x, sprite.at.y, sprite.size.x, sprite.size.y, effect, strength}];
  if (!kept.source.expired())
    if (auto texture = kept.made.lock()) return texture;
  if (!sprite.texture->ready()) return nullptr;
  auto texture = changed(sprite, effect, strength);
  kept = {sprite.texture, texture};
  return texture;
}

}  // namespace

const Sprite& ShownSprite::of(const SpriteRef& sprite, Effect effect, float strength) {
  if (effect == Effect::None || !sprite->texture) return *sprite;
  if (sprite != source_ || effect != effect_ || strength != strength_) {
    auto texture = shared(*sprite, effect, strength);
    if (!texture) return *sprite;  // shows the original sprite until its pixels are loaded
    source_ = sprite;
    effect_ = effect;
    strength_ = strength;
    made_ = *sprite;
    made_.texture = std::move(texture);
    // The copy contains nothing but this sprite, so it begins at the corner of its texture.
    // Border, size and density stay those of the original.
    made_.at = {0, 0};
  }
  return made_;
}

}  // namespace ui
