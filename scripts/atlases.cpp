#include "atlases.h"

#include <fmt/format.h>

#include <algorithm>
#include <fstream>
#include <glm/common.hpp>
#include <map>
#include <set>
#include <span>
#include <stdexcept>
#include <vector>

#include "engine/sprite.h"
#include "resources/AtlasSheet.h"

namespace {

namespace fs = std::filesystem;

constexpr int widest = 2048, highest = 512, large = 1024;
constexpr int gap = 1;  // around each sprite, in the colours of its edge: it has none of its neighbour's when it is drawn larger

void copy(const Sprite& sprite, Texture& atlas, glm::ivec2 at) {
  const glm::ivec2 size(sprite.size);
  auto& pixels = atlas.edit();
  for (int y = -gap; y < size.y + gap; ++y)
    for (int x = -gap; x < size.x + gap; ++x)
      pixels[std::size_t(at.y + y) * std::size_t(atlas.size().x) + std::size_t(at.x + x)] =
          sprite.texture->at(glm::clamp(glm::ivec2(x, y), glm::ivec2(0), size - 1));
}

// In rows, as many as one page holds: a small icon shouldn't bring all the pictures of its folder into memory. Answers how many.
std::size_t packPage(const std::string& name, std::span<const SpriteRef> sprites, AtlasSheet& sheet, const fs::path& folder) {
  std::vector<glm::ivec2> places;
  glm::ivec2 next(gap), whole(0);
  for (int row = 0; const auto& sprite : sprites) {
    const glm::ivec2 size(sprite->size);
    if (next.x + size.x + gap > std::max(widest, size.x + 2 * gap)) next = {gap, next.y + row + 2 * gap}, row = 0;
    if (next.y > gap && next.y + size.y + gap > highest) break;
    places.push_back(next);
    row = std::max(row, size.y);
    whole = glm::max(whole, next + size + gap);
    next.x += size.x + 2 * gap;
  }

  Texture atlas(whole);
  for (std::size_t i = 0; i < places.size(); ++i) {
    const Sprite& sprite = *sprites[i];
    copy(sprite, atlas, places[i]);
    const glm::vec2 at(places[i].x, float(whole.y - places[i].y) - sprite.size.y);
    const auto shortName = sprite.name.substr(sprite.name.rfind('/') + 1);
    if (!sheet.sprites.insert(shortName, {name, at, sprite.size, sprite.density, sprite.border.left}))
      throw std::runtime_error(
          fmt::format("two sprites are named {}, and the game asks for them without their folders", shortName));
  }
  if (!atlas.savePng(folder / (name + "@atlas.png"))) throw std::runtime_error("can't write the atlas " + name);
  return places.size();
}

void packAtlas(const std::string& name, std::vector<SpriteRef> sprites, AtlasSheet& sheet, const fs::path& folder) {
  std::ranges::stable_sort(sprites, std::greater(), [](const auto& sprite) { return sprite->size.y; });
  std::span<const SpriteRef> rest = sprites;
  for (int page = 1; !rest.empty(); ++page)
    rest = rest.subspan(packPage(page == 1 ? name : fmt::format("{}-{}", name, page), rest, sheet, folder));
}

}  // namespace

void packAtlases(const fs::path& folder, const fs::path& package) {
  std::set<fs::path> files;  // in the same order everywhere
  for (const auto& entry : fs::recursive_directory_iterator(folder))
    if (entry.is_regular_file()) files.insert(entry.path().lexically_relative(folder));
  std::map<std::string, std::vector<SpriteRef>> atlases;
  for (const auto& path : files) {
    const auto sprite = sprites().find((path.parent_path() / path.stem()).string());
    const bool alone = std::max(sprite->size.x, sprite->size.y) > large;
    atlases[alone ? path.stem() : path.has_parent_path() ? *path.begin() : fs::path("common")].push_back(sprite);
  }
  AtlasSheet sheet;
  fs::create_directories(package / "atlases");
  for (const auto& [name, sprites] : atlases) packAtlas(name, sprites, sheet, package / "atlases");
  fs::create_directories(package / "config");
  std::ofstream(package / "config/atlas_sheet_config.txt") << sheet.WriteToText();
}
