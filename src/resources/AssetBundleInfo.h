#pragma once
// A loaded bundle. It stays loaded while somebody holds a BundleRef, a text, a sound or a texture of it, or while an owner
// lives: an object that was made from it or that uses it.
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
  AssetBundleInfo(AssetBundleData data, std::unordered_set<BundleRef> deps);  // the set comes from its pool, and goes back
  ~AssetBundleInfo();
  AssetBundleInfo(const AssetBundleInfo&) = delete;
  AssetBundleInfo& operator=(const AssetBundleInfo&) = delete;

  const AssetBundleData data;

  // What it holds. None where that is of another kind.
  Node* Instantiate();  // a new object in the present scene, named like its template; an owner
  std::shared_ptr<const std::string> text();
  SoundClipRef sound();
  std::shared_ptr<const Texture> texture();

  void Retain(Ref<Object> owner);
  bool isUnused() const;  // nobody needs it, and nobody has asked for it in the last 5 seconds
  void ResetLifeTime();

private:
  std::unordered_set<BundleRef> deps_;  // what it depends on stays as long as it does
  std::shared_ptr<const std::string> text_;
  SoundClipRef sound_;
  std::shared_ptr<const Texture> texture_;
  std::vector<Ref<Object>> owners_;
  double readyTime_ = 0;

  // Keeps the bundle as long as what it gives away.
  template <class T>
  std::shared_ptr<T> shared(const std::shared_ptr<T>& held) {
    return held ? std::shared_ptr<T>(shared_from_this(), held.get()) : nullptr;
  }
};
