/*
 * Queues the resources a scene needs, loads them, and hands each result to the manager that keeps
 * it. The AddLoad methods and addSounds() only fill LoadListInfo; nothing is requested until
 * loadFiles() starts load(). That coroutine empties the queue in rounds, passes each answer to
 * OnResquestRes() and reports the progress to the loading page if it is open. Handlers may queue
 * more files, which form the next round.
 */
#include "resources/ResourcesPreload.h"

#include <utility>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "resources/LuaScriptManager.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourceManager.h"
#include "ui/UIManager.h"

ResourcesPreload& MainManager::ResLoad() { return ResourcesPreload::Instance(); }

namespace {

constexpr char loadingPage[] = "Page_LoadLayer";

}  // namespace

void ResourcesPreload::AddLoadFile(BundleType type, std::string fileName, bool rIsResident) {
  LoadListInfo.push_back({type, std::move(fileName), rIsResident});
}

void ResourcesPreload::AddLoadFilesList(BundleType type, const std::vector<std::string>& FilesName, bool rIsResident) {
  for (const auto& name : FilesName) AddLoadFile(type, name, rIsResident);
}

void ResourcesPreload::addSounds(std::span<const char* const> keys) {
  for (const auto* key : keys) AddLoadFile(BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(key));
}

void ResourcesPreload::loadFiles(std::function<void()> over) { load(std::move(over)); }

// Requests all queued files at once, because AssetBundleManager can load several files per frame.
Task<> ResourcesPreload::load(std::function<void()> over) {
  std::size_t done = 0;
  while (!LoadListInfo.empty()) {
    // Takes the whole queue, so that files added during this round land in a fresh list. Otherwise
    // they could move the entries that OnResquestRes() reads by reference.
    const auto files = std::exchange(LoadListInfo, {});
    std::vector<Answer<Resource>> answers(files.size());
    for (std::size_t i = 0; i < files.size(); ++i) {
      // A script has no bundle to request here. Its empty answer keeps its place in the order, and
      // OnResquestRes() runs it when its turn comes.
      if (files[i].type != BundleType::SCRIPT) ResourceManager::Load(files[i].filename, files[i].type, answers[i]);
      else answers[i]({});
    }
    // Answers may arrive in any order but are handled in the order of the queue.
    for (std::size_t i = 0; i < files.size(); ++i) {
      OnResquestRes(co_await answers[i].later(), files[i]);
      ++done;
      // With 4 files, the first gives 1 / (1 + 3 + 0) = 0.25. If handling it queued 2 more, it
      // gives 1 / 6, so the value can also fall.
      OnLoadProgress(float(done) / float(done + files.size() - i - 1 + LoadListInfo.size()) * GameSceneManager::gResScale);
    }
  }
  if (over) over();
}

void ResourcesPreload::OnResquestRes(const Resource& loaded, const AssetInfo& file) {
  // Must come before the check for a failed load, because a script's answer is always empty.
  if (file.type == BundleType::SCRIPT) return MainManager::Lua().LoadFile(file.filename);
  // A failed file is skipped but still counts as done, so `over` is called anyway.
  if (!loaded) return;
  auto& pool = MainManager::Pool();
  // Null for sounds and texts, so only the cases for templates may use it.
  Node* const object = loaded;
  const auto named = [&](const char* part) { return file.filename.find(part) != std::string::npos; };
  switch (file.type) {
    case BundleType::UI:
      object->setActive(false);
      if (named("Com_")) MainManager::UI().AddCommonUI(file.filename, *object);
      else if (named("Page_")) pool.AddObjectPoolRes(object);
      break;
    case BundleType::ACTOR:
    case BundleType::EFFECT:
      pool.AddObjectPoolRes(object);
      if (OnNewResLoadHandle) OnNewResLoadHandle(*object);
      break;
    case BundleType::PREFABS: pool.AddObjectPoolRes(object); break;
    case BundleType::AUDIO:
      pool.AddRes(loaded);
      MainManager::Music().HandlePreLoadedAudio(file.filename);
      break;
    case BundleType::TXT:
    case BundleType::SPINE: pool.AddRes(loaded); break;
    default: break;
  }
  if (file.isResident) pool.AddResidentRes(loaded);
}

// Replaces the previous handler.
void ResourcesPreload::BindLoadEvent(std::function<void(Node&)> call) { OnNewResLoadHandle = std::move(call); }

// --- the loading page ---------------------------------------------------------------------------------------------------

void ResourcesPreload::OpenLoadLayer(std::function<void()> act) {
  auto& screens = MainManager::UI();
  if (screens.checkTargetUIActive(loadingPage)) return;
  screens.OpenSwitchSceneCloseUI(loadingPage, EUIOderType::Loading, std::move(act));
  screens.refreshUI(loadingPage, {}, true);
}

void ResourcesPreload::CloseLoadLayer() {
  if (MainManager::UI().checkTargetUIActive(loadingPage)) MainManager::UI().CloseUI(loadingPage);
}

void ResourcesPreload::OnLoadProgress(float value) {
  if (MainManager::UI().checkTargetUIActive(loadingPage))
    MessageDispatcher::SendMessage(DispatcherName::UI_LoadLayer_Event, value);
}
