#pragma once
// Shows sprites by name. They lie in atlases, each of which loads when one of its sprites is first needed and goes when
// nothing shows any more of them. Once LoadConfig has run, this is where every sprite of the interface comes from.
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/node.h"
#include "resources/AtlasSheet.h"

namespace ui {
class Image;
}

class LoadSpriteManager : public Singleton<LoadSpriteManager> {
public:
  // "" and "0" change nothing. Folders before the name don't matter.
  void setImageSprite(const Ref<ui::Image>& image, std::string_view name, bool nativeSize = false, bool gray = false);

  // Both load the atlas of a sprite ahead. A name that no atlas has isn't waited for: `act` doesn't run.
  void CacheImage(std::string_view name, Ref<Node> owner, std::function<void()> act);
  bool GetChacheSprite(std::string_view name, Ref<Node> owner);

  std::vector<std::string> GetResPaths(const std::vector<std::string>& names) const;  // their atlases, as MAT resources

  void LoadConfig(std::function<void()> action);  // which sprite lies where
  void clear();                                   // at a scene switch

  AtlasSheet atlasSheet;

private:
  friend Singleton;
  LoadSpriteManager() = default;

  const SpriteInfo* find(std::string_view name) const;
};
