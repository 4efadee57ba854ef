/*
 * Resolves resource paths to full names through the list in use: the downloaded list or, without
 * one, the packaged list. Load() only stores a request. onUpdate() moves it into the sorted queue
 * in a later frame and serves it through LoadNow(), which calls find() and then open(). Opened
 * bundles stay in loadedAssetBundle_ until unload() or a changed list removes them. The callback
 * set in onCreate() offers downloaded files only if isIntact() accepts them, and its stored
 * results last until the next readList().
 */
#include "resources/AssetBundleManager.h"

#include <algorithm>
#include <chrono>

#include "app/AppMain.h"
#include "app/MainManager.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/font.h"
#include "engine/frame_budget.h"
#include "engine/markup.h"
#include "engine/ui/layouts.h"
#include "engine/world/figure.h"
#include "engine/world/scene_builder.h"
#include "resources/AssetBundleInfo.h"
#include "resources/ObjectPool.h"

AssetBundleManager& MainManager::ABSystem() { return managerComponent<AssetBundleManager>(); }

void AssetBundleManager::onCreate() {
  // The callback holds a Ref and tests it first, so it can still be called after this object is
  // gone.
  files::useUpdates([self = Ref(this)](const std::string& name) {
    return self && self->isIntact(name) ? std::optional(files::at(folder + name)) : std::nullopt;
  });
  unloadRegularly();
}

void AssetBundleManager::setLocationMode(BunldeLocation mode) {
  // exchange() stores the new mode and returns the old one. Before the first readList() nothing
  // else is needed, because readList() looks at the stored mode.
  if (mode == std::exchange(locationMode_, mode)) return;
  if (initialized_) readList();
}

// --- the list of bundles ------------------------------------------------------------------------------------------------

void AssetBundleManager::Init(std::function<void()> callback) {
  readList();
  engine().scheduler.after(scope(), 0, [callback = std::move(callback)] {
    if (callback) callback();
  });
}

// Reads the lists of bundles. Unloads bundles that have changed, so that the next request reads their new files.
void AssetBundleManager::readList() {
  initialized_ = true;
  intact_.clear();
  downloaded_.reset();
  const auto readShipped = [&] {
    if (const auto bytes = files::readContent(list)) shipped_ = AssetBundleDataReader(*bytes);
    else logs::error("{} not exist!", list);
  };
  const auto readDownloaded = [&] {
    const auto bytes = files::read(list), digest = files::read(digestOfList);
    // The exception leaves downloaded_ empty, so depInfoReader() falls back to the packaged list.
    if (bytes && digest && digest::sha256(*bytes) != *digest) throw std::runtime_error("it is damaged");
    if (bytes) downloaded_.emplace(*bytes);
  };
  guarded("the packaged bundle list", readShipped);
  if (locationMode_ == BunldeLocation::Persistence) guarded("the downloaded bundle list", readDownloaded);
  // Both lists must be read before this comparison. A bundle with an unchanged hash stays loaded,
  // so an update costs only the bundles that differ.
  loadedAssetBundle_.eraseIf([&](const auto& entry) {
    const auto* now = depInfoReader().GetAssetBundleInfo(entry.first);
    return !now || now->hash != entry.second->data.hash;
  });
  ui::layouts().reload();
  Font::useNewestFiles();
  world::SceneBuilder::clearModelCache();
}

bool AssetBundleManager::holds(const AssetBundleData& wanted) const {
  const auto isIn = [&](const AssetBundleDataReader& list) {
    const auto* known = list.GetAssetBundleInfo(wanted.fullName);
    return known && known->hash == wanted.hash;
  };
  // Being listed isn't enough, because the file can be missing. If the package has hash A and the
  // downloaded list has hash B, the bundle with hash B is held only while its file exists in the
  // download folder.
  return isIn(depInfoReader()) && (isIn(shipped_) || files::exists(folder + wanted.fullName));
}

// Checks a downloaded file before its first use. Later calls return the stored result.
bool AssetBundleManager::isIntact(const std::string& fullName) {
  const auto* bundle = downloaded_ ? downloaded_->GetAssetBundleInfo(fullName) : nullptr;
  if (!bundle) return false;
  // Stores false before the check, so a missing file or a failed read also counts as not intact. A
  // file that arrives later is noticed only after readList() clears the results.
  const auto [known, isNew] = intact_.try_emplace(fullName, false);
  const auto copy = folder + fullName;
  if (!isNew || !files::exists(copy)) return known->second;
  guarded(bundle->debugName, [&] { known->second = digest::sha256(files::read(copy).value()) == bundle->hash; });
  // A file can match its hash and still be invalid. The packaged file is then used.
  if (known->second && copy.ends_with(".xml")) return known->second = markup::read(files::at(copy)) != nullptr;
  // A file that fails one of these two format checks is refused but stays on disk. Only a failed
  // hash check leads to the deletion below.
  if (known->second && copy.ends_with(".glb")) return known->second = world::Figure::load(files::at(copy)) != nullptr;
  if (known->second) return true;
  logs::error("the downloaded {} is damaged, so the packaged version is used until the next start", bundle->debugName);
  // Once the file is gone, holds() returns false for this bundle, unless the package contains the
  // same hash.
  guarded(bundle->debugName, [&] { files::remove(copy); });
  return false;
}

std::string AssetBundleManager::fileNameOf(std::string_view path) {
  return digest::sha1(AssetBundleData::shortNameOf(path)) + ".ab";
}

std::string AssetBundleManager::find(std::string_view path) const {
  // Tries the hashed name first, then the readable short name. This way callers needn't know which
  // kind of names the list uses.
  auto fullName = fileNameOf(path);
  return depInfoReader().GetAssetBundleInfo(fullName)
             ? fullName
             : depInfoReader().GetFullName(AssetBundleData::shortNameOf(path)).value_or("");
}

std::optional<std::string> AssetBundleManager::GetAssetBundleFullName(std::string_view shortFileName) const {
  return depInfoReader().GetFullName(shortFileName);
}

// --- loading ------------------------------------------------------------------------------------------------------------

void AssetBundleManager::Load(std::string_view path, LoadAssetCompleteHandler handler, int prority) {
  newRequests_.push_back({std::string(path), std::move(handler), prority, engine().frame()});
}

// Queues only the requests of earlier frames, because a handler must not be called in the frame of its request.
void AssetBundleManager::queueRequests() {
  auto requests = ListPool<Request>::Get();
  requests.swap(newRequests_);
  for (auto& request : requests) {
    // A request made in this frame goes back to newRequests_, which the swap above has emptied.
    // Others are inserted after those of equal priority: with 5, 3, 3 in the queue, a new 3 goes
    // last and a 4 goes second. Equal priorities thus keep their order of request.
    if (request.frame == engine().frame()) newRequests_.push_back(std::move(request));
    else
      requestQueue_.insert(std::ranges::upper_bound(requestQueue_, request.prority, std::greater(), &Request::prority),
                           std::move(request));
  }
  ListPool<Request>::Release(std::move(requests));
}

// Handles queued requests until 10 new bundles are loaded or 20 ms have passed, so that frames stay short.
void AssetBundleManager::onUpdate() {
  constexpr std::size_t readInAFrame = 10;
  const auto before = loadedAssetBundle_.size();
  const auto end = endOfWork(std::chrono::milliseconds(20));
  queueRequests();
  // The size also counts dependencies, and the limits are tested only between requests. One bundle
  // with many dependencies can therefore exceed both.
  while (!requestQueue_.empty() && loadedAssetBundle_.size() < before + readInAFrame && std::chrono::steady_clock::now() < end) {
    const auto request = std::move(requestQueue_.front());
    // The request leaves the queue before its handler runs, so a handler that throws isn't called
    // again for it.
    requestQueue_.erase(requestQueue_.begin());
    guarded(request.path, [&] { request.handler(LoadNow(request.path)); });
  }
}

BundleRef AssetBundleManager::LoadNow(std::string_view path) {
  if (!initialized_) readList();
  const auto fullName = find(path);
  const BundleRef bundle = fullName.empty() ? nullptr : open(fullName);
  // Only the requested bundle gets a new time. Its dependencies are protected by the references in
  // its deps_.
  if (bundle) bundle->ResetLifeTime();
  else logs::once(logs::Kind::Warning, fmt::format("Cant load AB : {}", path));
  return bundle;
}

// Loads a bundle and its dependencies, but skips missing dependencies. Dependencies can form cycles, so bundles that are already
// being loaded are skipped, too.
BundleRef AssetBundleManager::open(const std::string& fullName) {
  if (const auto* loaded = loadedAssetBundle_.find(fullName)) return *loaded;
  const auto* found = depInfoReader().GetAssetBundleInfo(fullName);
  // Both checks must come before the null entry is stored below. A null entry left behind would be
  // dereferenced by UnloadUnusedBundle().
  if (!found || !std::filesystem::exists(files::newest(fullName))) return nullptr;
  // Marks the bundle as being loaded. If A needs B and B needs A, the inner open(A) finds this
  // null and returns it, so B is created without A. A then holds B but not the reverse, which also
  // avoids a cycle of references that would never be freed.
  loadedAssetBundle_[fullName] = nullptr;
  auto deps = HashSetPool<BundleRef>::Get();
  for (const auto& name : found->dependencies)
    if (auto dependency = open(name)) deps.insert(std::move(dependency));
    else logs::warning("{} is loaded without {}, which it depends on", found->debugName, name);
  return loadedAssetBundle_[fullName] = std::make_shared<AssetBundleInfo>(*found, std::move(deps));
}

BundleRef AssetBundleManager::GetBundleInfo(std::string_view path) const { return loadedAssetBundle_.get(find(path)); }

// --- unloading ----------------------------------------------------------------------------------------------------------

void AssetBundleManager::RemoveBundle(std::string_view path) { unload(find(path)); }

void AssetBundleManager::unload(const std::string& fullName) {
  // This copy keeps the bundle alive until the entry is erased, so its destructor doesn't run in
  // the middle of the change to the map.
  const auto bundle = loadedAssetBundle_.get(fullName);
  if (bundle && AppMain::mode == AppMode::Test) logs::info("remove {}", bundle->data.shortName);
  loadedAssetBundle_.erase(fullName);
}

Task<> AssetBundleManager::unloadRegularly() {
  for (;; co_await seconds(5)) UnloadUnusedBundle();
}

// Unloads unused bundles, but at most 20 per call to keep the frame short. Unloading a bundle can make its dependencies unused,
// so the search is repeated.
void AssetBundleManager::UnloadUnusedBundle() {
  // Waiting requests may need bundles that look unused now, and these would have to be read again.
  if (!requestQueue_.empty() || !newRequests_.empty()) return;
  auto unused = ListPool<std::string>::Get();
  // If A is the last user of B, the first round unloads A and the next can find B. A round
  // collects at most `left` names, so the subtraction can't go below zero.
  for (std::size_t left = 20; left > 0; left -= unused.size()) {
    unused.clear();
    // Names are collected first, because erasing entries would disturb this loop.
    for (const auto& [name, bundle] : loadedAssetBundle_)
      if (unused.size() < left && bundle->isUnused()) unused.push_back(name);
    if (unused.empty()) break;
    for (const auto& name : unused) unload(name);
  }
  ListPool<std::string>::Release(std::move(unused));
}
