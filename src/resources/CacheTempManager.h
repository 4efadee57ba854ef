#pragma once
// Keeps templates of actors and effects from one battle to the next. Before a battle preloads its templates, it registers their
// names here. Preloaded templates with registered names are kept. CheckClear() removes the least recently used templates.
#include <cstdint>
#include <map>
#include <string>

#include "app/Singleton.h"
#include "engine/node.h"

class CacheTempManager : public Singleton<CacheTempManager> {
public:
  static constexpr std::size_t mLimite = 60, mflagCount = 45;  // above mLimite entries, CheckClear() keeps only mflagCount

  void Register(const std::string& rname);  // does nothing if the name is already registered
  bool IsExist(const std::string& rname) const { return resList.contains(rname); }
  void AddLoadCount(const std::string& rname);  // counts one more use

  Node* GetResobj(const std::string& resName);  // an active copy of the template; null if there is no template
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
