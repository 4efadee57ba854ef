/*
 * Stores loaded resources by name, and keeps templates and used instances so that they can be
 * handed out again. RequestCacheGameObejct() takes an instance from its template's queue or makes
 * a copy, and ReturnCacheGameObejct() uses the instance's PoolTag to find that queue again.
 * Templates and returned instances are inactive children of the cache panel, so ClearAllRes()
 * deletes them by destroying this one node.
 */
#include "resources/ObjectPoolManager.h"

#include "engine/engine.h"

ObjectPoolManager& MainManager::Pool() { return managerComponent<ObjectPoolManager>(); }

namespace {

// Stores the id of an instance's template, so that a returned instance is added to the right queue.
class PoolTag : public Component {
public:
  int prefab = 0;
  // True while a caller has the instance. It keeps an instance that is returned twice from being
  // queued twice and given to two callers.
  bool out = false;
};

}  // namespace

void ObjectPoolManager::AddRes(const Resource& loaded) {
  if (loaded) resPool[loaded.name] = loaded;
}

void ObjectPoolManager::AddResidentRes(const Resource& loaded) {
  if (loaded) residentPool[loaded.name] = loaded;
}

bool ObjectPoolManager::ResPoolContainsKey(std::string_view resName) const { return resPool.contains(resName); }

Resource ObjectPoolManager::GetRes(std::string_view resName) const {
  const auto* found = resPool.find(resName);
  // If both pools contain the name, the resource from AddRes() wins.
  if (!found) found = residentPool.find(resName);
  return found ? *found : Resource{};
}

void ObjectPoolManager::DeleteRes(std::string_view name) {
  // Destroys the loaded object itself. A resident resource of the same name stays, and GetRes()
  // returns it from then on.
  if (const auto* found = resPool.find(name); found && found->object) found->object->destroy();
  resPool.erase(name);
}

// --- templates ----------------------------------------------------------------------------------------------------------

Node& ObjectPoolManager::GetCachePanel() {
  if (!CachePanel) {
    CachePanel = engine().activeScene().addChild("CachePanel");
    engine().keep(*CachePanel);
  }
  return *CachePanel;
}

void ObjectPoolManager::AddObjectPoolRes(Node* obj, const std::function<void()>& func) {
  // If the name is already known, `obj` stays where it is, and `func` isn't called.
  if (!obj || cachePool.contains(obj->name)) return;
  obj->setParent(GetCachePanel());
  obj->setWorldPosition({0, 0, 0});
  obj->setActive(false);
  cachePool[obj->name] = obj;
  if (func) func();
}

bool ObjectPoolManager::CachePoolContainsKey(std::string_view resName) const { return cachePool.contains(resName); }

Node* ObjectPoolManager::GetObjectPoolRes(std::string_view resName, bool isGetSelf) {
  const auto* cached = cachePool.find(resName);
  if (!cached) return nullptr;
  // The entry outlives its node, so the reference is null if the template was destroyed elsewhere.
  if (!*cached) {
    logs::error("{}资源为空", resName);
    return nullptr;
  }
  if (isGetSelf) return cached->get();
  // The copy stays under the cache panel until the caller moves it; ClearAllRes() would destroy it
  // there. It has to be activated because the template is inactive.
  Node& copy = (*cached)->copy(GetCachePanel());
  copy.name = resName;
  copy.setActive(true);
  return &copy;
}

void ObjectPoolManager::BackObjectPoolRes(Node* resObj) {
  if (resObj) resObj->destroy();
}

// --- instances ----------------------------------------------------------------------------------------------------------

Node& ObjectPoolManager::RequestCacheGameObejct(const Node& prefab) {
  Ref<Node> instance;
  // Skips instances that were destroyed while they waited, and removes the chosen one from the
  // queue as well.
  for (auto& waiting = m_Pool[prefab.instanceId()]; !instance && !waiting.empty(); waiting.pop_front())
    instance = waiting.front();
  if (!instance) {
    instance = prefab.copy(engine().activeScene());
    // For example, a copy of "Hit" made at time 12.5 is named "Hit12.5".
    instance->name = fmt::format("{}{:g}", prefab.name, engine().time());
    instance->add<PoolTag>().prefab = prefab.instanceId();
  }
  instance->get<PoolTag>()->out = true;
  instance->setActive(true);
  return *instance;
}

void ObjectPoolManager::ReturnCacheGameObejct(Node* go) {
  if (!go) return;
  go->setParent(GetCachePanel());
  go->setActive(false);
  auto* tag = go->get<PoolTag>();
  // A node that didn't come from RequestCacheGameObejct() is only hidden under the panel, not
  // queued.
  if (!tag || !tag->out) return;
  tag->out = false;
  m_Pool[tag->prefab].push_back(go);
}

void ObjectPoolManager::ClearAllRes() {
  if (CachePanel) CachePanel->destroy();
  // Reset at once, so that GetCachePanel() creates a new panel instead of returning the one being
  // destroyed.
  CachePanel = {};
  cachePool.clear();
  m_Pool.clear();
}
