#pragma once
// Keeps what was loaded or made, so that it isn't loaded or made again: resources by name, templates for the present
// scene, and ready instances that battles take and give back.
#include <deque>
#include <map>
#include <string>
#include <string_view>

#include "app/ComponentWrapped.h"
#include "engine/ordered_map.h"
#include "resources/Resource.h"

class ObjectPoolManager : public ComponentWrapped {
public:
  // --- resources, by their own names. They outlive scenes; a newer one replaces an older one of its name.
  void AddRes(const Resource& loaded);
  void AddResidentRes(const Resource& loaded);
  bool ResPoolContainsKey(std::string_view resName) const;  // resident ones don't count
  Resource GetRes(std::string_view resName) const;          // itself, no copy
  void DeleteRes(std::string_view name);

  // --- templates that were preloaded for this scene
  void AddObjectPoolRes(Node* obj);
  bool CachePoolContainsKey(std::string_view resName) const;
  Node* GetObjectPoolRes(std::string_view resName, bool isGetSelf = false);  // an active copy of that very name, or itself
  void BackObjectPoolRes(Node* resObj);

  // --- instances that are used again and again
  Node& RequestCacheGameObejct(const Node& prefab);
  void ReturnCacheGameObejct(Node* go);

  Node& GetCachePanel();
  void ClearAllRes();  // at a scene switch: templates and instances go, resources stay

private:
  OrderedMap<std::string, Resource> resPool, residentPool;
  OrderedMap<std::string, Ref<Node>> cachePool;
  std::map<int, std::deque<Ref<Node>>> m_Pool;  // by the id of the template
  Ref<Node> CachePanel;
};
