#include "resources/AssetBundleManager.h"

#include <algorithm>
#include <chrono>

#include "app/MainManager.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/script/hook.h"
#include "engine/ui/layouts.h"
#include "engine/world/scene_builder.h"
#include "resources/AssetBundleInfo.h"

AssetBundleManager& MainManager::ABSystem() { return managerComponent<AssetBundleManager>(); }

void AssetBundleManager::onCreate() {
  setLocationMode(locationMode_);
  sweep();
}

void AssetBundleManager::setLocationMode(BunldeLocation mode) {
  locationMode_ = mode;
  files::useUpdates(mode == BunldeLocation::Persistence ? folder : "");
}

// --- the installed list -------------------------------------------------------------------------------------------------

void AssetBundleManager::Init(std::function<void()> callback) {
  HOTFIX(this, callback);
  readList();
  engine().scheduler.after(scope(), 0, [callback = std::move(callback)] {
    if (callback) callback();
  });
}

// Loaded bundles stay, except those that have changed: whoever holds one keeps it, the next load gets the new one.
void AssetBundleManager::readList() {
  initialized_ = true;
  std::optional<AssetBundleDataReader> installed;
  const auto install = [&](const char* where, auto read) {
    guarded(where, [&] {
      if (const auto bytes = read(list)) installed.emplace(*bytes);
    });
  };
  if (locationMode_ == BunldeLocation::Persistence) install("the downloaded bundle list", files::read);
  if (!installed) install("the packaged bundle list", files::readContent);
  if (!installed) return logs::error("{} not exist!", list);
  depInfoReader_ = std::move(*installed);
  loadedAssetBundle_.eraseIf([&](const auto& entry) {
    const auto* now = depInfoReader_.GetAssetBundleInfo(entry.first);
    return !now || now->hash != entry.second->data.hash;
  });
  ui::layouts().forget();
  world::SceneBuilder::forgetModels();
}

std::string AssetBundleManager::fileNameOf(std::string_view path) {
  return digest::sha1(AssetBundleData::shortNameOf(path)) + ".ab";
}

std::string AssetBundleManager::find(std::string_view path) const {
  auto fullName = fileNameOf(path);
  return depInfoReader_.GetAssetBundleInfo(fullName)
             ? fullName
             : depInfoReader_.GetFullName(AssetBundleData::shortNameOf(path)).value_or("");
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

// At most so many files are read in a frame, and none after a while: large pictures take long. What a handler asks for waits for
// the next frame.
void AssetBundleManager::onUpdate() {
  using Clock = std::chrono::steady_clock;
  constexpr std::size_t readInAFrame = 10;
  const auto before = loadedAssetBundle_.size();
  const auto end = Clock::now() + std::chrono::milliseconds(20);
  while (loadedAssetBundle_.size() < before + readInAFrame && Clock::now() < end) {
    const auto next = std::ranges::find_if(requestQueue_, [](const auto& request) { return request.frame < engine().frame(); });
    if (next == requestQueue_.end()) return;
    const auto request = std::move(*next);
    requestQueue_.erase(next);
    guarded(request.path, [&] { request.handler(LoadNow(request.path)); });
  }
}

BundleRef AssetBundleManager::LoadNow(std::string_view path) {
  if (!initialized_) readList();
  const auto fullName = find(path);
  const BundleRef bundle = fullName.empty() ? nullptr : open(fullName);
  if (bundle) bundle->ResetLifeTime();
  else logs::once(logs::Kind::Warning, fmt::format("Cant load AB : {}", path));
  return bundle;
}

// A dependency that is missing, or that is being opened already because the list runs in a circle, is left out.
BundleRef AssetBundleManager::open(const std::string& fullName) {
  if (const auto* loaded = loadedAssetBundle_.find(fullName)) return *loaded;
  const auto* found = depInfoReader_.GetAssetBundleInfo(fullName);
  if (!found || !isThere(*found)) return nullptr;
  loadedAssetBundle_[fullName] = nullptr;
  std::vector<BundleRef> deps;
  for (const auto& name : found->dependencies)
    if (auto dependency = open(name)) deps.push_back(std::move(dependency));
    else logs::warning("{} is loaded without {}, which it depends on", found->debugName, name);
  return loadedAssetBundle_[fullName] = std::make_shared<AssetBundleInfo>(*found, std::move(deps));
}

// A downloaded copy that isn't what the list says gives way to the one that the game ships.
bool AssetBundleManager::isThere(const AssetBundleData& bundle) const {
  bool downloaded = false;
  const auto check = [&] {
    const auto copy = folder + bundle.fullName;
    const auto content = files::read(copy);
    downloaded = content && digest::sha256(*content) == bundle.hash;
    if (!content || downloaded) return;
    logs::error("the downloaded {} is damaged: the one that came with the game is used", bundle.debugName);
    files::remove(copy);
  };
  if (locationMode_ == BunldeLocation::Persistence) guarded(bundle.debugName, check);
  return downloaded || std::filesystem::exists(files::content(bundle.fullName));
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
