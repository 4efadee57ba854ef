#pragma once
// Keeps templates of actors and effects, so that the next battle needn't load them again. Each battle registers the names of its
// templates before it preloads them. CheckClear() removes the least recently used templates.
#include <cstdint>
#include <map>
#include <string>

#include "app/Singleton.h"
#include "engine/node.h"

class CacheTempManager : public Singleton<CacheTempManager> {
public:
  // If there are more than mLimite templates, CheckClear() keeps only mflagCount of them.
  static constexpr std::size_t mLimite = 60, mflagCount = 45;

  void Register(const std::string& rname);  // does nothing if the name is already registered
  bool IsExist(const std::string& rname) const { return resList.contains(rname); }
  void AddLoadCount(const std::string& rname);  // records another use of the template

  Node* GetResobj(const std::string& resName);  // returns an active copy of the template, or null if there is no template
  void CheckClear();

private:
  friend Singleton;
  CacheTempManager();

  struct ResItem {
    Ref<Node> obj;
    int loadCount = 0;
    std::uint64_t newTime = 0;  // frame of the last use
  };
  std::map<std::string, ResItem> resList;
  Ref<Node> _Pool;

  void Insert(Node& obj);
  void keep(ResItem& item, Node& obj);
};
