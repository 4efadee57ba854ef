#pragma once
// Turns the path of a resource into its bundle, loaded together with all that it depends on.
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "app/ComponentWrapped.h"

class AssetBundleInfo;
// Keeps a bundle loaded for as long as it is held.
using BundleRef = std::shared_ptr<AssetBundleInfo>;

enum class BunldeLocation { Streaming, Persistence };  // only what the game ships, or downloaded bundles first

class AssetBundleManager : public ComponentWrapped {
public:
  static constexpr char folder[] = "AssetBundles/";  // in the package and in the data folder

  BunldeLocation locationMode = BunldeLocation::Persistence;

  void Init(std::function<void()> callback);  // reads which bundles there are; again after an update

  using LoadAssetCompleteHandler = std::function<void(BundleRef)>;  // none if there is no such bundle
  void Load(std::string_view path, LoadAssetCompleteHandler handler, int prority = 0);

  std::optional<std::string> GetAssetBundleFullName(std::string_view shortFileName) const;

  void UnloadUnusedBundle(bool force);
};
