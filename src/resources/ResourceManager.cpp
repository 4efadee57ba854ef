#include "resources/ResourceManager.h"

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/ui/layouts.h"

void ResourceManager::Load(std::string_view name, BundleType type, LoadedHandler callBack) {
  if (type == BundleType::UI)
    return engine().post([name = std::string(name), callBack] {
      Node* const made = ui::layouts().has(name) ? ui::layouts().build(name, engine().activeScene()) : nullptr;
      if (callBack) callBack({.name = name, .object = made});
    });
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
