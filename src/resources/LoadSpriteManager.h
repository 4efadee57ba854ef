#pragma once
// Shows sprites by name. An atlas is loaded when one of its sprites is first needed, and stays loaded as long as one of its
// sprites exists.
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
  // Shows a sprite in the image. Does nothing if `name` is "" or "0". Ignores a folder in front of the sprite's name.
  void setImageSprite(const Ref<ui::Image>& image, std::string_view name, bool nativeSize = false, bool gray = false);

  // These two functions load a sprite's atlas in advance. If no atlas contains the sprite, CacheImage() doesn't call `act`, and
  // GetChacheSprite() returns false.
  void CacheImage(std::string_view name, Ref<Node> owner, std::function<void()> act);
  bool GetChacheSprite(std::string_view name, Ref<Node> owner);

  std::vector<std::string> GetResPaths(const std::vector<std::string>& names) const;  // returns the names of the sprites' atlases

  void LoadConfig(std::function<void()> action);  // loads the positions of sprites in atlases
  void clear();                                   // clears the cache of sprites; called when the scene changes

  AtlasSheet atlasSheet;

private:
  friend Singleton;
  LoadSpriteManager() = default;

  const SpriteInfo* find(std::string_view name) const;
};
