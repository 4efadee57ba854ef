#include "resources/LoadSpriteManager.h"

#include "engine/log.h"
#include "engine/ui/image.h"

LoadSpriteManager& MainManager::LoadSprite() { return LoadSpriteManager::Instance(); }

void LoadSpriteManager::setImageSprite(const Ref<ui::Image>&, std::string_view, bool, bool) {
  notBuilt("LoadSpriteManager.setImageSprite");
}
void LoadSpriteManager::CacheImage(std::string_view, Ref<Node> owner, std::function<void()> act) {
  notBuilt("LoadSpriteManager.CacheImage");
  if (owner && act) act();
}
bool LoadSpriteManager::GetChacheSprite(std::string_view, Ref<Node>) { return notBuilt("LoadSpriteManager.GetChacheSprite", true); }
std::vector<std::string> LoadSpriteManager::GetResPaths(const std::vector<std::string>&) const {
  return notBuilt("LoadSpriteManager.GetResPaths", std::vector<std::string>());
}
void LoadSpriteManager::LoadConfig(std::function<void()> action) {
  notBuilt("LoadSpriteManager.LoadConfig");
  action();
}
void LoadSpriteManager::RemoveConfig() { notBuilt("LoadSpriteManager.RemoveConfig"); }
void LoadSpriteManager::clear() { notBuilt("LoadSpriteManager.clear"); }
