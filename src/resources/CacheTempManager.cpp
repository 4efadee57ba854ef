/*
 * Collects loaded nodes as inactive templates and hands out active copies. Only registered names
 * are collected: the load event calls Insert(), which ignores other nodes. GetResobj() falls back
 * to the object pool, so Register() must come before loading for a template to be kept here.
 */
#include "resources/CacheTempManager.h"

#include <algorithm>
#include <tuple>
#include <vector>

#include "engine/engine.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourcesPreload.h"

CacheTempManager::CacheTempManager() {
  MainManager::ResLoad().BindLoadEvent([this](Node& loaded) { Insert(loaded); });
}

void CacheTempManager::Register(const std::string& rname) {
  if (!IsExist(rname)) AddLoadCount(rname);
}

void CacheTempManager::AddLoadCount(const std::string& rname) {
  auto& item = resList[rname];
  ++item.loadCount;
  item.newTime = engine().frame();
}

void CacheTempManager::keep(ResItem& item, Node& obj) {
  if (!_Pool) {
    _Pool = engine().activeScene().addChild("_pool");
    // The templates must survive a change of scene, so their parent is kept. It is inactive, which
    // keeps them inactive too.
    engine().keep(*_Pool);
    _Pool->setActive(false);
  }
  obj.setParent(*_Pool);
  item.obj = obj;
}

void CacheTempManager::Insert(Node& obj) {
  if (const auto known = resList.find(obj.name); known != resList.end()) keep(known->second, obj);
}

Node* CacheTempManager::GetResobj(const std::string& resName) {
  const auto known = resList.find(resName);
  if (known == resList.end()) return MainManager::Pool().GetObjectPoolRes(resName);
  auto& item = known->second;
  // The name is registered but has no living template, so the pooled object becomes the template.
  if (!item.obj) {
    Node* const pooled = MainManager::Pool().GetObjectPoolRes(resName);
    if (!pooled) return nullptr;
    keep(item, *pooled);
  }
  Node& copy = item.obj->copy(engine().activeScene());
  copy.name = resName;
  copy.setActive(true);
  item.newTime = engine().frame();
  return &copy;
}

// Removes the least recently used templates if there are too many.
void CacheTempManager::CheckClear() {
  if (resList.size() <= mLimite) return;
  std::vector<std::tuple<std::uint64_t, int, std::string>> items;
  for (const auto& [name, item] : resList) items.emplace_back(item.newTime, item.loadCount, name);
  // Sorts by last use, then by load count, then by name, so the entries to remove come first.
  std::ranges::sort(items);
  // With 61 entries this removes 16 and leaves 45. The early return above ensures that the
  // subtraction can't wrap around.
  for (std::size_t i = 0; i < items.size() - mflagCount; ++i) {
    const auto item = resList.extract(std::get<2>(items[i]));
    if (item.mapped().obj) item.mapped().obj->destroy();
  }
}
