#pragma once
// A loaded bundle. UnloadUnusedBundle() doesn't unload it as long as one of these exists:
// - a BundleRef outside AssetBundleManager
// - a text, sound or texture from the bundle
// - an object that was created from the bundle or passed to Retain()
#include <memory>
#include <string>
#include <unordered_set>
#include <vector>

#include "engine/node.h"
#include "engine/sound.h"
#include "engine/texture.h"
#include "resources/AssetBundleData.h"

class AssetBundleInfo;
using BundleRef = std::shared_ptr<AssetBundleInfo>;

class AssetBundleInfo : public std::enable_shared_from_this<AssetBundleInfo> {
public:
  // `deps` must come from HashSetPool, because the destructor returns it to this pool.
  AssetBundleInfo(AssetBundleData data, std::unordered_set<BundleRef> deps);
  ~AssetBundleInfo();
  AssetBundleInfo(const AssetBundleInfo&) = delete;
  AssetBundleInfo& operator=(const AssetBundleInfo&) = delete;

  const AssetBundleData data;

  // Content of the bundle. Instantiate(), sound() and texture() return null if the bundle contains something else.
  Node* Instantiate();  // creates an object in the current scene, and passes it to Retain()
  std::shared_ptr<const std::string> text();
  SoundClipRef sound();
  std::shared_ptr<const Texture> texture();

  void Retain(Ref<Object> owner);
  bool isUnused() const;  // true if nothing uses the bundle, and it wasn't requested in the last 5 seconds
  void ResetLifeTime();

private:
  std::unordered_set<BundleRef> deps_;  // keeps the dependencies loaded
  std::shared_ptr<const std::string> text_;
  SoundClipRef sound_;
  std::shared_ptr<const Texture> texture_;
  std::vector<Ref<Object>> owners_;
  double readyTime_ = 0;

  // Returns `held` as a pointer that also keeps this bundle loaded.
  template <class T>
  std::shared_ptr<T> shared(const std::shared_ptr<T>& held) {
    return held ? std::shared_ptr<T>(shared_from_this(), held.get()) : nullptr;
  }
};
