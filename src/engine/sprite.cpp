/*
 * Turns names into sprites and keeps each result in a cache. On a miss, find() asks the provider,
 * then searches the package's files, and finally draws a tile, so a name that isn't empty gets an
 * image. The tile is cached like a real sprite, so the folder isn't searched again for that name
 * until forget() or provide() clears the cache.
 */
#include "engine/sprite.h"

#include <algorithm>
#include <cmath>
#include <filesystem>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/font.h"
#include "engine/log.h"
#include "engine/sprite_file.h"
#include "engine/utf8.h"

namespace {

constexpr int tileSize = 64, tileCorner = 10;

// Reads a sprite's file from the package, whatever its folder. Updates contain no such files, because their atlases contain all
// sprites.
SpriteRef shipped(std::string_view name) {
  const auto wanted = spriteNameOf(name);
  SpriteRef sprite;
  std::error_code missing;
  for (const auto& file : std::filesystem::recursive_directory_iterator(files::content("sprites"), missing))
    if (!sprite && file.is_regular_file() && spriteNameOf(file) == wanted && isSpriteFile(file))
      guarded("a sprite", [&] { sprite = readSprite(file, name); });
  if (sprite) return sprite;
  const auto others = readOtherNames(files::content("sprites/other_names.txt"));
  const auto other = others.find(wanted);
  // Searches again under the other name, which may itself be listed with a further name. The
  // sprite then carries the last name, not the requested one.
  return other == others.end() ? nullptr : shipped(other->second);
}

// Computes a colour from a name. The same name gives the same colour in every run.
Color colorOf(std::string_view name) {
  std::uint32_t hash = 2166136261u;
  for (const char letter : name) hash = (hash ^ std::uint8_t(letter)) * 16777619u;
  const auto channel = [hash](int shift) { return std::uint8_t(70 + (hash >> shift) % 90); };
  // Each channel is from 70 to 159, so the white letters stand out.
  return {channel(0), channel(8), channel(16), 255};
}

void write(std::vector<Color>& pixels, char32_t letter, Font& font, glm::ivec2 at) {
  const Glyph& glyph = font.glyph(letter);
  for (int y = 0; y < glyph.size.y; ++y)
    for (int x = 0; x < glyph.size.x; ++x) {
      // `at` is the start of the baseline. Rows count downwards but offset.y upwards: 8 puts the
      // glyph's first row 8 pixels above at.y.
      const glm::ivec2 place = at + glm::ivec2(glyph.offset.x + x, y - glyph.offset.y);
      // Without this check, a pixel at x = 64 would land in the next row.
      if (std::min(place.x, place.y) < 0 || std::max(place.x, place.y) >= tileSize) continue;
      Color& pixel = pixels[std::size_t(place.y * tileSize + place.x)];
      pixel = pixel.mixed(Color::white, float(glyph.texture->at(glyph.at + glm::ivec2(x, y)).a) / 255);
    }
}

// Draws a replacement for a missing image: a rounded tile with the last part of the name.
SpriteRef drawnTile(std::string_view name) {
  const auto tile = std::make_shared<Texture>(glm::ivec2(tileSize), Color::clear);
  auto& pixels = tile->edit();
  const Color fill = colorOf(name), edge = fill.mixed(Color::white, 0.35f);
  const glm::vec2 middle(tileSize / 2.0f - 0.5f), straight = glm::vec2(tileSize / 2.0f - tileCorner);
  for (int y = 0; y < tileSize; ++y)
    for (int x = 0; x < tileSize; ++x) {
      const glm::vec2 beyond = glm::max(glm::abs(glm::vec2(x, y) - middle) - straight, 0.0f);
      // Distance to the rounded outline. In the middle of the left side, x = 0 gives 0.5, a half
      // transparent edge; x = 1 gives 1.5, an opaque edge; x = 2 gives the fill.
      const float inside = float(tileCorner) - glm::length(beyond);
      if (inside > 0) pixels[std::size_t(y * tileSize + x)] = (inside < 2 ? edge : fill).withAlpha(std::min(inside, 1.0f));
    }

  constexpr int letterSize = 11, margin = 5, lineHeight = 13, lines = 4;
  Font& font = Font::of(letterSize, false);
  glm::ivec2 at(margin, margin + letterSize);
  for (const char32_t letter : utf8::decode(name.substr(name.rfind('/') + 1))) {
    if (at.x + font.advance(letter) > tileSize - margin) at = {margin, at.y + lineHeight};
    // Baselines are at 16, 29, 42 and 55. The next, 68, is beyond 57, so the rest of the name is
    // dropped.
    if (at.y > margin + lines * lineHeight) break;
    write(pixels, letter, font, at);
    at.x += font.advance(letter);
  }
  return std::make_shared<Sprite>(Sprite{.name = std::string(name),
                                         .texture = tile,
                                         .size = glm::vec2(tileSize),
                                         .border = {tileCorner, tileCorner, tileCorner, tileCorner}});
}

}  // namespace

SpriteRef Sprites::find(std::string_view name) {
  if (name.empty()) return nullptr;
  // This reference must stay valid until the return, so a provider must not call forget() or
  // provide().
  auto& sprite = found_[std::string(name)];
  if (!sprite && provider_) sprite = provider_(name);
  if (!sprite) sprite = shipped(name);
  if (!sprite) sprite = drawnTile(name);
  return sprite;
}

void Sprites::provide(Provider provider) {
  provider_ = std::move(provider);
  // Cached sprites may come from the previous provider.
  forget();
}

void Sprites::forget() { found_.clear(); }

Sprites& sprites() { return engine().service<Sprites>(); }
