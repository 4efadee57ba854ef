#pragma once
// Makes the figures that battles and showcases need. A battle has preloaded its own; those of showcases are loaded when they are
// asked for, and the latest stay for the next time.
#include <functional>
#include <string>
#include <vector>

#include "app/ComponentWrapped.h"
#include "resources/BundleType.h"

class GameActorLogic;

class DisplayActorManager : public ComponentWrapped {
public:
  enum class eActorType { Battle, Show };
  using Made = std::function<void(GameActorLogic*)>;

  // The figure is the caller's. A showcase gets none where there is no such figure.
  void CreatActor(const std::string& resName, eActorType rType, Made func);
  void Clear();

  static constexpr std::size_t cacheNum = 6;
  bool IsCheckUnload = true;  // off: all stay

private:
  struct Loaded {
    std::string name;
    std::vector<AssetInfo> resources;
  };
  std::vector<Loaded> cacheCharaResList;  // the oldest first

  static std::vector<AssetInfo> GetCharaResList(const std::string& resName);
  void GetCharaShowRes(const std::string& resName, Made func);
  void InstanceChara(const std::string& resName, const Made& func);
  void unloadOldest();
};
