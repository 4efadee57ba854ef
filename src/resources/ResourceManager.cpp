#include "resources/ResourceManager.h"

#include "engine/log.h"
#include "engine/script/table.h"
#include "resources/AssetBundleInfo.h"
#include "resources/AssetBundleManager.h"
#include "resources/PathTool.h"

namespace {

// Returns the content of a bundle, or an empty resource if the bundle can't be read.
Resource resourceOf(std::string name, BundleType type, AssetBundleInfo* bundle) {
  Resource resource{.name = std::move(name)};
  const auto take = [&] {
    switch (type) {
      case BundleType::AUDIO: resource.sound = bundle->sound(); break;
      case BundleType::TXT: resource.text = bundle->text(); break;
      case BundleType::MAT: resource.texture = bundle->texture(); break;
      default: resource.object = bundle->Instantiate();
    }
  };
  if (bundle) guarded(resource.name, take);
  return resource;
}

// Loads a resource, then calls `callBack`. If `wanted` returns false at that time, the resource is no longer needed, and
// `callBack` isn't called.
void load(std::string_view name, BundleType type, std::function<bool()> wanted, LoadedHandler callBack) {
  MainManager::ABSystem().Load(PathTool::GetOrginalResPath(type, name),
                               [name = std::string(name), type, wanted, callBack](const BundleRef& bundle) {
                                 if (callBack && (!wanted || wanted())) callBack(resourceOf(name, type, bundle.get()));
                               });
}

// For ResourceManager.Load in content/scripts/bundles.lua. The callback has two parameters: the loaded object and the loaded
// text. At least one of them is nil.
const script::Table<ResourceManager> exposed{
    "ResourceManager",
    {{"LoadResource", +[](std::string name, std::function<void(Node*, std::optional<std::string>)> callBack, BundleType type) {
        ResourceManager::Load(name, type, [callBack](const Resource& loaded) {
          callBack(loaded, loaded.text ? std::optional(*loaded.text) : std::nullopt);
        });
      }}}};

}  // namespace

void ResourceManager::Load(std::string_view name, BundleType type, LoadedHandler callBack) {
  load(name, type, {}, std::move(callBack));
}

void ResourceManager::Load(Scope& scope, std::string_view name, BundleType type, LoadedHandler callBack) {
  const auto wanted = std::make_shared<bool>(true);
  scope.hold(wanted, [at = wanted.get()] { *at = false; });  // the lambda runs when `scope` ends
  const auto isWanted = [wanted] { return *wanted; };
  load(name, type, isWanted, std::move(callBack));
}

void ResourceManager::Load(std::vector<AssetInfo> loadList, LoadedHandler callBack, std::size_t index) {
  if (index >= loadList.size()) return;
  const auto next = loadList[index];
  Load(next.filename, next.type, [loadList = std::move(loadList), callBack, index](const Resource& loaded) {
    if (callBack) callBack(loaded);
    Load(loadList, callBack, index + 1);
  });
}

void ResourceManager::LoadUIEffect(std::string_view name, Ref<Node> father, LoadedHandler callBack, BundleType type) {
  const auto isWanted = [father] { return bool(father); };
  if (father) load(name, type, isWanted, std::move(callBack));
}
