#include "resources/AssetBundleManager.h"

#include <algorithm>

#include "app/MainManager.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/script/hook.h"
#include "resources/AssetBundleInfo.h"

AssetBundleManager& MainManager::ABSystem() { return managerComponent<AssetBundleManager>(); }

namespace {

std::string lower(std::string_view text) {
  std::string result(text);
  for (char& letter : result)
    if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
  return result;
}

}  // namespace

void AssetBundleManager::onCreate() { sweep(); }

// --- the installed list -------------------------------------------------------------------------------------------------

void AssetBundleManager::Init(std::function<void()> callback) {
  HOTFIX(this, callback);
  bool installed = false;
  const auto install = [&](const char* where, auto file) {
    guarded(where, [&] {
      const auto bytes = file(list);
      if (!bytes) return;
      depInfoReader_ = AssetBundleDataReader(*bytes);
      installed = true;
    });
  };
  if (locationMode == BunldeLocation::Persistence) install("the downloaded bundle list", files::read);
  if (!installed) install("the packaged bundle list", files::readContent);
  if (!installed) logs::error("{} not exist!", list);
  engine().scheduler.after(scope(), 0, [callback = std::move(callback)] {
    if (callback) callback();
  });
}

std::string AssetBundleManager::fileNameOf(std::string_view path) { return digest::sha1(lower(path)) + ".ab"; }

std::string AssetBundleManager::find(std::string_view path) const {
  auto fullName = fileNameOf(path);
  return depInfoReader_.GetAssetBundleInfo(fullName) ? fullName : depInfoReader_.GetFullName(lower(path)).value_or("");
}

std::optional<std::string> AssetBundleManager::GetAssetBundleFullName(std::string_view shortFileName) const {
  return depInfoReader_.GetFullName(shortFileName);
}

// --- loading ------------------------------------------------------------------------------------------------------------

void AssetBundleManager::Load(std::string_view path, LoadAssetCompleteHandler handler, int prority) {
  HOTFIX(this, path, handler, prority);
  const auto place = std::ranges::upper_bound(requestQueue_, prority, std::greater(), &Request::prority);
  requestQueue_.insert(place, {std::string(path), std::move(handler), prority, engine().frame()});
}

// At most so many files are read in a frame. What a handler asks for waits for the next.
void AssetBundleManager::onUpdate() {
  constexpr std::size_t readInAFrame = 10;
  const auto before = loadedAssetBundle_.size();
  while (loadedAssetBundle_.size() < before + readInAFrame) {
    const auto next = std::ranges::find_if(requestQueue_, [](const auto& request) { return request.frame < engine().frame(); });
    if (next == requestQueue_.end()) return;
    const auto request = std::move(*next);
    requestQueue_.erase(next);
    const auto fullName = find(request.path);
    const BundleRef bundle = fullName.empty() ? nullptr : open(fullName);
    if (bundle) bundle->ResetLifeTime();
    else logs::warning("Cant load AB : {}", request.path);
    guarded(request.path, [&] { request.handler(bundle); });
  }
}

// A dependency that is missing, or that is being opened already because the list runs in a circle, is left out.
BundleRef AssetBundleManager::open(const std::string& fullName) {
  if (const auto* loaded = loadedAssetBundle_.find(fullName)) return *loaded;
  const auto* found = depInfoReader_.GetAssetBundleInfo(fullName);
  if (!found) return nullptr;
  const AssetBundleData data = *found;
  loadedAssetBundle_[fullName] = nullptr;
  std::vector<BundleRef> deps;
  for (const auto& name : data.dependencies)
    if (auto dependency = open(name)) deps.push_back(std::move(dependency));
    else logs::warning("{} is loaded without {}, which it depends on", data.debugName, name);
  auto assets = readBundle(fullName);
  if (!assets) {
    loadedAssetBundle_.erase(fullName);
    return nullptr;
  }
  return loadedAssetBundle_[fullName] = std::make_shared<AssetBundleInfo>(data, std::move(*assets), std::move(deps));
}

// A downloaded copy that can't be read gives way to the one that the game ships.
std::optional<bundle::Assets> AssetBundleManager::readBundle(const std::string& fullName) const {
  std::optional<bundle::Assets> assets;
  const auto read = [&](const std::string& where, auto file) {
    guarded(where, [&] {
      if (const auto bytes = file(folder + fullName)) assets = bundle::read(*bytes);
    });
  };
  if (locationMode == BunldeLocation::Persistence) read("the downloaded " + fullName, files::read);
  if (!assets) read("the packaged " + fullName, files::readContent);
  return assets;
}

BundleRef AssetBundleManager::GetBundleInfo(std::string_view path) const { return loadedAssetBundle_.get(find(path)); }

// --- unloading ----------------------------------------------------------------------------------------------------------

void AssetBundleManager::RemoveBundle(std::string_view path) {
  HOTFIX(this, path);
  loadedAssetBundle_.erase(find(path));
}

Task<> AssetBundleManager::sweep() {
  for (;; co_await seconds(5)) UnloadUnusedBundle();
}

// Not all at once, and again from the start after each: what a bundle depended on may now be unused too.
void AssetBundleManager::UnloadUnusedBundle() {
  HOTFIX(this);
  if (!requestQueue_.empty()) return;
  for (int left = 20; left > 0; --left) {
    const auto unused = std::ranges::find_if(loadedAssetBundle_, [](const auto& entry) { return entry.second->isUnused(); });
    if (unused == loadedAssetBundle_.end()) return;
    loadedAssetBundle_.erase(std::string(unused->first));
  }
}
