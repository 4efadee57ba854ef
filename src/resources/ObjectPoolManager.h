#pragma once
// Keeps objects for reuse: resources by name, templates for the current scene, and copies of templates that are no longer in use.
#include <deque>
#include <map>
#include <string>
#include <string_view>

#include "app/ComponentWrapped.h"
#include "engine/ordered_map.h"
#include "resources/Resource.h"

class ObjectPoolManager : public ComponentWrapped {
public:
  // --- resources by name; they stay when the scene changes, and a newer one replaces an older one with the same name
  void AddRes(const Resource& loaded);
  void AddResidentRes(const Resource& loaded);
  bool ResPoolContainsKey(std::string_view resName) const;  // ignores resources that were added by AddResidentRes()
  Resource GetRes(std::string_view resName) const;          // the result contains the loaded object itself, not a copy
  void DeleteRes(std::string_view name);

  // --- templates that were preloaded for the current scene
  void AddObjectPoolRes(Node* obj, const std::function<void()>& func = {});  // calls `func` if the template is new
  bool CachePoolContainsKey(std::string_view resName) const;
  Node* GetObjectPoolRes(std::string_view resName, bool isGetSelf = false);  // a copy, or the template itself if `isGetSelf`
  void BackObjectPoolRes(Node* resObj);

  // --- reused instances
  Node& RequestCacheGameObejct(const Node& prefab);
  void ReturnCacheGameObejct(Node* go);

  Node& GetCachePanel();
  void ClearAllRes();  // called when the scene changes: deletes templates and returned instances, but keeps resources

private:
  OrderedMap<std::string, Resource> resPool, residentPool;
  OrderedMap<std::string, Ref<Node>> cachePool;
  std::map<int, std::deque<Ref<Node>>> m_Pool;  // returned instances; the keys are the ids of their templates
  Ref<Node> CachePanel;
};
