#pragma once
// Keeps the templates of actors and effects from one battle to the next. A battle registers what it needs while it lists its
// preloads; each template that the preloader brings for a registered name stays here. Those longest unused go at its end.
#include <cstdint>
#include <map>
#include <string>

#include "app/Singleton.h"
#include "engine/node.h"

class CacheTempManager : public Singleton<CacheTempManager> {
public:
  static constexpr std::size_t mLimite = 60, mflagCount = 45;  // above so many entries only so many stay

  void Register(const std::string& rname);  // what is known already stays as it is
  bool IsExist(const std::string& rname) const { return resList.contains(rname); }
  void AddLoadCount(const std::string& rname);  // needed again

  Node* GetResobj(const std::string& resName);  // an active copy of exactly this name; none if there is no template
  void CheckClear();

private:
  friend Singleton;
  CacheTempManager();

  struct ResItem {
    Ref<Node> obj;
    int loadCount = 0;
    std::uint64_t newTime = 0;  // the frame in which it was last needed
  };
  std::map<std::string, ResItem> resList;
  Ref<Node> _Pool;

  void Insert(Node& obj);
  void keep(ResItem& item, Node& obj);
};
