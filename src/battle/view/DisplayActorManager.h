#pragma once
// Creates models for battles and for showcases (screens that present a general). Models for battles are preloaded. Models for
// showcases are loaded on request, and the latest ones stay in a cache.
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

  // Creates a model and passes it to `func`. If the model for a showcase doesn't exist, `func` receives null.
  void CreatActor(const std::string& resName, eActorType rType, Made func);
  void Clear();

  static constexpr std::size_t cacheNum = 6;
  bool IsCheckUnload = true;  // false: all models stay in the cache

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
