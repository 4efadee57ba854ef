/*
 * Supplies sprites that are cut out of atlas textures. LoadConfig() fills atlasSheet and registers
 * a function with sprites(), which looks up a name with find() and passes the position to
 * cutOut(). Both the sheet and the atlases go through matching(), so that positions and images
 * belong to the same resource version.
 */
#include "resources/LoadSpriteManager.h"

#include <algorithm>

#include "engine/log.h"
#include "engine/sprite.h"
#include "engine/ui/image.h"
#include "resources/AssetBundleInfo.h"
#include "resources/AssetBundleManager.h"
#include "resources/PathTool.h"
#include "resources/ResourceManager.h"

LoadSpriteManager& MainManager::LoadSprite() { return LoadSpriteManager::Instance(); }

namespace {

constexpr char sheet[] = "atlas_sheet_config";

std::string fixedName(std::string_view name) {
  constexpr std::string_view mark = "@obj";
  // Turns "icons/sword@obj" into "sword", the form of the keys in atlasSheet. Without a slash,
  // rfind() returns npos, and adding 1 gives 0, so the whole name is kept.
  std::string fixed(name.substr(name.rfind('/') + 1));
  for (std::size_t at; (at = fixed.find(mark)) != fixed.npos;) fixed.erase(at, mark.size());
  return fixed;
}

// Loads an atlas or the list of sprites. If a downloaded file is damaged, returns null instead of the packaged file, because the
// sprites can have other positions there.
BundleRef matching(BundleType type, std::string_view name) {
  auto& bundles = MainManager::ABSystem();
  const auto bundle = bundles.LoadNow(PathTool::GetOrginalResPath(type, name));
  // LoadNow() must come first, because a damaged download is deleted when its file is looked up.
  // Only then can holds() tell that the listed version is absent.
  return bundle && bundles.holds(bundle->data) ? bundle : nullptr;
}

// Creates a sprite from its part of an atlas. The atlas stays loaded as long as the sprite exists.
SpriteRef cutOut(const std::string& name, const SpriteInfo& info) {
  const auto atlas = matching(BundleType::MAT, info.material());
  const auto texture = atlas ? atlas->texture() : nullptr;
  if (!texture) return nullptr;
  const glm::vec2 end = info.at + info.size;
  // The list and the texture are separate files, so the rectangle is checked against the real
  // size. For example, x 500 with width 20 doesn't fit into a texture that is 512 wide.
  if (std::min(info.at.x, info.at.y) < 0 || std::min(info.size.x, info.size.y) <= 0 || info.density <= 0 ||
      end.x > float(texture->size().x) || end.y > float(texture->size().y)) {
    logs::once(logs::Kind::Error, fmt::format("the sprite {} has an impossible position in the atlas {}", name, info.atlasName));
    return nullptr;
  }
  return std::make_shared<Sprite>(Sprite{name, texture, info.at, info.size, info.border, info.density});
}

}  // namespace

const SpriteInfo* LoadSpriteManager::find(std::string_view name) const { return atlasSheet.GetInfoByPath(fixedName(name)); }

void LoadSpriteManager::setImageSprite(const Ref<ui::Image>& image, std::string_view name, bool nativeSize, bool gray) {
  // The name "0" stands for no sprite, like an empty name. The image then keeps its current sprite
  // and effect.
  if (!image || name.empty() || name == "0") return;
  image->setSprite(name);
  if (nativeSize) image->setNativeSize();
  image->setEffect(gray ? ui::Effect::Gray : ui::Effect::None);
}

void LoadSpriteManager::CacheImage(std::string_view name, Ref<Node> owner, std::function<void()> act) {
  // `act` runs before this function returns, and only if the sprite was found and the owner still
  // exists.
  if (GetChacheSprite(name, owner) && owner && act) act();
}

bool LoadSpriteManager::GetChacheSprite(std::string_view name, Ref<Node>) { return find(name) && sprites().find(name); }

std::vector<std::string> LoadSpriteManager::GetResPaths(const std::vector<std::string>& names) const {
  std::vector<std::string> atlases;
  // Several sprites can share an atlas, so each atlas is listed once, in the order of first use.
  for (const auto& name : names)
    if (const auto* info = find(name); info && std::ranges::find(atlases, info->material()) == atlases.end())
      atlases.push_back(info->material());
  return atlases;
}

// Loads the list of sprites in atlases. If this fails, the game continues without these sprites.
void LoadSpriteManager::LoadConfig(std::function<void()> action) {
  ResourceManager::Load(scope(), sheet, BundleType::TXT, [this, action](const std::shared_ptr<const std::string>& text) {
    // Clears first, because ReadFromText() keeps the old sprites if the first line isn't a number.
    atlasSheet.sprites.clear();
    if (text && matching(BundleType::TXT, sheet)) atlasSheet.ReadFromText(*text);
    else logs::error("can't load {} as text", sheet);
    // Registered even if the list couldn't be loaded: find() then returns null, and so does this
    // function. It comes before `action`, which can therefore already use sprites.
    sprites().provide([](std::string_view name) {
      const auto* info = Instance().find(name);
      return info ? cutOut(fixedName(name), *info) : nullptr;
    });
    if (action) action();
  });
}

// atlasSheet stays filled, so find() still knows the positions afterwards.
void LoadSpriteManager::clear() { sprites().forget(); }
