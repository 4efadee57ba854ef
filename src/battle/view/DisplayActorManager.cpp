/*
 * Delivers models through a callback. Battle models are taken from the preloaded resources at
 * once. Showcase models are loaded with all their assets into the shared pool, recorded in
 * cacheCharaResList and then copied for each request. When the list grows too long, the model that
 * was loaded first is dropped, together with the assets that no other listed model needs.
 */
#include "battle/view/DisplayActorManager.h"

#include <algorithm>

#include "battle/view/GameActorLogic.h"
#include "engine/engine.h"
#include "resources/CacheTempManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourceManager.h"

DisplayActorManager& MainManager::DisplayActor() { return managerComponent<DisplayActorManager>(); }

namespace {

// Sets the name and the showcase flag before InitConfig, so that they are already in place when
// the configuration is read.
GameActorLogic& CharaAddFunction(const std::string& resName, Node& figure, bool forShow) {
  figure.name = resName;
  figure.setActive(true);
  auto& actor = figure.getOrAdd<GameActorLogic>();
  actor.resName = resName;
  actor.isShowModel = forShow;
  actor.InitConfig();
  return actor;
}

// Stores a loaded asset in the pool. A model stays hidden there, and isn't destroyed when the scene changes.
void keepInPool(const Resource& loaded) {
  auto& pool = MainManager::Pool();
  // Models can share assets, so this one may already be in the pool. The pooled object stays, and
  // the new duplicate is destroyed.
  if (loaded.object && pool.GetRes(loaded.name)) return loaded.object->destroy();
  if (loaded.object) loaded.object->setActive(false), engine().keep(*loaded.object);
  pool.AddRes(loaded);
}

}  // namespace

void DisplayActorManager::CreatActor(const std::string& resName, eActorType rType, Made func) {
  if (rType == eActorType::Show) {
    // A cached model reaches `func` before this call returns; otherwise `func` is called later,
    // when loading has finished.
    if (std::ranges::count(cacheCharaResList, resName, &Loaded::name)) return InstanceChara(resName, func);
    return GetCharaShowRes(resName, std::move(func));
  }
  auto* figure = CacheTempManager::Instance().GetResobj(resName + "_Low");
  if (!figure) {  // an empty node replaces the missing model, so that the battle can continue
    logs::once(logs::Kind::Error, "展示角色加载失败：" + resName);
    figure = &engine().activeScene().addChild(resName);
  }
  func(&CharaAddFunction(resName, *figure, false));
}

std::vector<AssetInfo> DisplayActorManager::GetCharaResList(const std::string& resName) {
  auto list = ModelArtInfo::Import(resName).assets(false);
  list.insert(list.begin(), {BundleType::ACTOR, resName});
  return list;
}

void DisplayActorManager::GetCharaShowRes(const std::string& resName, Made func) {
  const auto list = GetCharaResList(resName);
  // All callbacks share this counter. With 3 assets, it goes from 3 to 0, and only the callback
  // that reaches 0 creates the model. The list always contains the model itself, so at least one
  // callback is expected.
  const auto missing = std::make_shared<std::size_t>(list.size());
  for (const auto& asset : list)
    ResourceManager::Load(scope(), asset.filename, asset.type, [=, this](const Resource& loaded) {
      keepInPool(loaded);
      if (--*missing > 0) return;
      // Two requests for the same model can be loading at the same time. The second one to finish
      // must not add another entry.
      if (!std::ranges::count(cacheCharaResList, resName, &Loaded::name)) cacheCharaResList.push_back({resName, list});
      InstanceChara(resName, func);
    });
}

// Copies the model, because it may be shown several times at once.
void DisplayActorManager::InstanceChara(const std::string& resName, const Made& func) {
  const Node* model = MainManager::Pool().GetRes(resName);
  if (!model) logs::error("{} 未找到!", resName), logs::error("展示角色加载失败：{}", resName);
  auto* actor = model ? &CharaAddFunction(resName, model->copy(engine().activeScene()), true) : nullptr;
  while (IsCheckUnload && cacheCharaResList.size() > cacheNum) unloadOldest();
  if (func) func(actor);
}

// The order is that of loading; showing a cached model again doesn't move it to the back.
void DisplayActorManager::unloadOldest() {
  const auto oldest = cacheCharaResList.front();
  cacheCharaResList.erase(cacheCharaResList.begin());
  for (const auto& asset : oldest.resources) {
    const auto needsIt = [&](const Loaded& other) {
      return std::ranges::count(other.resources, asset.filename, &AssetInfo::filename) > 0;
    };
    // The entry was removed from the list before this check, so it doesn't count as a user of its
    // own assets. An asset shared by two models stays until the second one is unloaded, too.
    if (std::ranges::none_of(cacheCharaResList, needsIt)) MainManager::Pool().DeleteRes(asset.filename);
  }
}

void DisplayActorManager::Clear() {
  while (!cacheCharaResList.empty()) unloadOldest();
}
