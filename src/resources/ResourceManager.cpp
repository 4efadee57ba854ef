#include "resources/ResourceManager.h"

#include "engine/log.h"

void ResourceManager::Load(std::string_view name, BundleType, LoadedHandler callBack) {
  notBuilt("ResourceManager.Load");
  if (callBack) callBack({.name = std::string(name)});
}

void ResourceManager::Load(Scope&, std::string_view name, BundleType type, LoadedHandler callBack) { Load(name, type, callBack); }

void ResourceManager::Load(std::vector<AssetInfo> loadList, LoadedHandler callBack, std::size_t index) {
  for (; index < loadList.size(); ++index) Load(loadList[index].filename, loadList[index].type, callBack);
}

void ResourceManager::LoadUIEffect(std::string_view name, Ref<Node> father, LoadedHandler callBack, BundleType type) {
  if (father) Load(name, type, callBack);
}

void ResourceManager::LoadShaderAB() { notBuilt("ResourceManager.LoadShaderAB"); }
void ResourceManager::Clear() { notBuilt("ResourceManager.Clear"); }
