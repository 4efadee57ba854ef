/*
 * Packs sprites into atlases, folder by folder. A folder's result is cached under a digest of its
 * sources; on a miss its sprites are split into atlases, and these into pages filled row by row.
 * Each folder has a sheet of positions, and all of them are merged into the package's one. The
 * images reach the package as hard links, whose count later shows which cached folders are still
 * in use.
 */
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

#include "content_files.h"
#include "engine/digest.h"
#include "engine/log.h"
#include "engine/sprite_file.h"
#include "resources/AtlasSheet.h"

namespace {

namespace fs = std::filesystem;

constexpr int widest = 2048, highest = 512, large = 1024;
constexpr char sheetName[] = "sheet.txt", otherNames[] = "other_names.txt";
// Width of the border around each sprite, in pixels. The border repeats the sprite's outermost pixels, so that a scaled sprite
// doesn't show parts of its neighbours.
constexpr int gap = 1;
constexpr int longest = 4096 - 2 * gap;  // some phones can't show larger atlases

// The loops start outside the sprite, and the clamp maps these positions to its nearest pixel: x =
// -1 reads column 0. `at` must leave room for the border, or the index runs into another row.
void copy(const Sprite& sprite, Texture& atlas, glm::ivec2 at) {
  const glm::ivec2 size(sprite.size);
  auto& pixels = atlas.edit();
  for (int y = -gap; y < size.y + gap; ++y)
    for (int x = -gap; x < size.x + gap; ++x)
      pixels[std::size_t(at.y + y) * std::size_t(atlas.size().x) + std::size_t(at.x + x)] =
          sprite.texture->at(glm::clamp(glm::ivec2(x, y), glm::ivec2(0), size - 1));
}

// Draws the first sprites of the list into one image, as many as fit, and returns their number. Images are kept small, because
// the game loads the whole image even for a single icon.
std::size_t packPage(const std::string& name, std::span<const SpriteRef> sprites, AtlasSheet& sheet, const fs::path& folder) {
  std::vector<glm::ivec2> places;
  glm::ivec2 next(gap), whole(0);
  for (int row = 0; const auto& sprite : sprites) {
    const glm::ivec2 size(sprite->size);
    if (next.x + size.x + gap > std::max(widest, size.x + 2 * gap)) next = {gap, next.y + row + 2 * gap}, row = 0;
    // The first row is accepted at any height, so each page takes at least one sprite and the loop
    // in packAtlas() ends. After a first row of 300 pixels the next begins at 303: a sprite of 208
    // still fits (303 + 208 + 1 = 512), one of 209 starts a new page.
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
    // `places` counts from the top, the sheet from the bottom. A sprite 100 high at y = 1 in an
    // image 102 high gets 102 - 1 - 100 = 1.
    const glm::vec2 at(places[i].x, float(whole.y - places[i].y) - sprite.size.y);
    sheet.sprites.insert(sprite.name, {name, at, sprite.size, sprite.density, sprite.border});
  }
  if (!atlas.savePng(folder / (name + "@atlas.png"))) throw std::runtime_error("can't write the atlas " + name);
  return places.size();
}

void packAtlas(const std::string& name, std::vector<SpriteRef> sprites, AtlasSheet& sheet, const fs::path& folder) {
  // With the tallest first, a row's first sprite sets its height, and little space is lost beside
  // it. The stable sort keeps equal heights in the order of their paths, so that the result
  // doesn't vary.
  std::ranges::stable_sort(sprites, std::greater(), [](const auto& sprite) { return sprite->size.y; });
  std::span<const SpriteRef> rest = sprites;
  for (int page = 1; !rest.empty(); ++page)
    rest = rest.subspan(packPage(page == 1 ? name : fmt::format("{}-{}", name, page), rest, sheet, folder));
}

std::string read(const fs::path& path) {
  std::ifstream file(path, std::ios::binary);
  return {std::istreambuf_iterator(file), {}};
}

using Files = std::set<fs::path>;  // sorted, so that the result is the same on every machine

// Draws the sprites of one folder into one or more atlases. Each large sprite gets an atlas of its own.
void draw(const std::string& name, const Files& files, const fs::path& folder) {
  std::map<std::string, std::vector<SpriteRef>> atlases;
  for (const auto& file : files) {
    const auto sprite = readSprite(file, spriteNameOf(file));
    const float length = std::max(sprite->size.x, sprite->size.y);
    if (length > longest)
      throw std::runtime_error(
          fmt::format("{}: some phones can't show images with more than {} pixels in a row or column. Export it with fewer "
                      "pixels per point, such as {}@1x.png",
                      file.string(), longest, sprite->name));
    // A longer side of 1024 still goes into the folder's atlas; 1025 to 4094 gives an atlas with
    // the sprite's name.
    atlases[length > large ? sprite->name : name].push_back(sprite);
  }
  AtlasSheet sheet;
  fs::create_directories(folder);
  for (const auto& [atlas, sprites] : atlases) packAtlas(atlas, sprites, sheet, folder);
  std::ofstream(folder / sheetName) << sheet.WriteToText();
}

}  // namespace

void addOtherNames(const fs::path& list, AtlasSheet& sheet) {
  for (const auto& [name, sprite] : readOtherNames(list)) {
    const auto* const place = sheet.sprites.find(sprite);
    if (!place) throw std::runtime_error(fmt::format("{}: the line {}={} names no sprite", list.string(), name, sprite));
    sheet.sprites.insert(name, SpriteInfo(*place));
  }
}

void packAtlases(const fs::path& folder, const fs::path& package, const fs::path& drawn) {
  std::map<std::string, Files> folders;
  std::map<std::string, fs::path> byName;
  for (const auto& entry : fs::recursive_directory_iterator(folder)) {
    const auto name = spriteNameOf(entry);
    const auto path = entry.path().lexically_relative(folder);
    if (!entry.is_regular_file() || path.filename() == otherNames) continue;
    if (!isContent("sprites" / path)) continue;
    if (const auto [other, isNew] = byName.emplace(name, entry); !isNew)
      throw std::runtime_error(
          fmt::format("{} and {} are both the sprite {}, because folders, @2x, .9 and the file type aren't part of its name. "
                      "Delete or rename one of them",
                      other->second.string(), entry.path().string(), name));
    // Only the top folder decides: icons/ore/a.png belongs to "icons". Files outside any folder go
    // to "common".
    folders[path.has_parent_path() ? *path.begin() : fs::path("common")].insert(entry);
  }

  // The cache key includes this program's digest, because a new version of the program may draw the atlases differently.
  const auto program = digest::sha256(read("/proc/self/exe"));
  AtlasSheet sheet;
  fs::create_directories(package / "atlases");
  for (const auto& [name, files] : folders) {
    auto sources = program;
    // The paths are part of the key because the sprites' names come from them: renaming a file
    // must draw the folder again.
    for (const auto& path : files) sources += path.lexically_relative(folder).string() + digest::sha256(read(path));
    const auto kept = drawn / digest::sha256(sources);
    if (!fs::exists(kept)) {
      // Draws under another name and renames at the end, so that an interrupted run can't leave a
      // partial folder that later runs take for finished. The removal clears what such a run left.
      const fs::path fresh = kept.string() + ".new";
      fs::remove_all(fresh);
      draw(name, files, fresh);
      fs::rename(fresh, kept);
    }
    AtlasSheet part;
    part.ReadFromText(read(kept / sheetName));
    for (const auto& [sprite, place] : part.sprites) sheet.sprites.insert(sprite, place);
    for (const auto& file : fs::directory_iterator(kept))
      if (const auto atlas = file.path().filename(); atlas != sheetName) fs::create_hard_link(file, package / "atlases" / atlas);
  }
  addOtherNames(folder / otherNames, sheet);
  fs::create_directories(package / "config");
  std::ofstream(package / "config/atlas_sheet_config.txt") << sheet.WriteToText();
}

// Call this after the old package is deleted, because its links count, too. An atlas in a package
// has at least two links, while the sheet is never linked and has one. So a folder is deleted when
// none of its atlases is in a package.
void deleteUnusedAtlases(const fs::path& drawn) {
  const std::vector<fs::path> all(fs::directory_iterator(drawn), {});
  for (const auto& kept : all)
    if (std::ranges::all_of(fs::directory_iterator(kept), [](const auto& file) { return file.hard_link_count() == 1; }))
      fs::remove_all(kept);
}
