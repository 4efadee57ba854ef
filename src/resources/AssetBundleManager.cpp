#include "resources/AssetBundleManager.h"

#include "engine/log.h"

AssetBundleManager& MainManager::ABSystem() { return managerComponent<AssetBundleManager>(); }

void AssetBundleManager::Init(std::function<void()> callback) {
  notBuilt("AssetBundleManager.Init");
  if (callback) callback();
}
void AssetBundleManager::Load(std::string_view, LoadAssetCompleteHandler handler, int) {
  notBuilt("AssetBundleManager.Load");
  if (handler) handler({});
}
std::optional<std::string> AssetBundleManager::GetAssetBundleFullName(std::string_view) const { return {}; }
void AssetBundleManager::UnloadUnusedBundle(bool) { notBuilt("AssetBundleManager.UnloadUnusedBundle"); }
