#pragma once
// Shows sprites by name. They lie in atlases, which load when they are first needed and go when nothing shows them.
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/node.h"

namespace ui {
class Image;
}

class LoadSpriteManager : public Singleton<LoadSpriteManager> {
public:
  // "" and "0" change nothing. An image without a sprite stays invisible until its first one has loaded.
  void setImageSprite(const Ref<ui::Image>& image, std::string_view name, bool nativeSize = false, bool gray = false);

  void CacheImage(std::string_view name, Ref<Node> owner, std::function<void()> act);  // `act` once its atlas is there
  bool GetChacheSprite(std::string_view name, Ref<Node> owner);  // whether it can be shown at once; if not, it loads
  std::vector<std::string> GetResPaths(const std::vector<std::string>& names) const;  // their atlases, as MAT resources

  void LoadConfig(std::function<void()> action);  // which sprite lies where
  void RemoveConfig();
  void clear();  // at a scene switch

private:
  friend Singleton;
  LoadSpriteManager() = default;
};
