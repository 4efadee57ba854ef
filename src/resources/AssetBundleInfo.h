#pragma once
// A loaded bundle. It stays loaded while somebody holds a BundleRef, a text or a texture of it, or while an owner lives:
// an object that was made from it or that uses it.
#include <memory>
#include <string>
#include <vector>

#include "engine/bundle.h"
#include "engine/node.h"
#include "engine/sound.h"
#include "engine/texture.h"
#include "resources/AssetBundleData.h"

class AssetBundleInfo;
using BundleRef = std::shared_ptr<AssetBundleInfo>;

class AssetBundleInfo : public std::enable_shared_from_this<AssetBundleInfo> {
public:
  AssetBundleInfo(AssetBundleData data, bundle::Assets assets, std::vector<BundleRef> deps);
  ~AssetBundleInfo();

  const AssetBundleData data;

  // Of its main asset, the first one. None where that is of another kind.
  Node* Instantiate(bool enable = true);  // a copy in the present scene, with the template's name; an owner
  std::shared_ptr<const std::string> text();
  SoundClipRef sound();
  std::shared_ptr<const Texture> texture();

  void Retain(Ref<Object> owner);
  bool isUnused() const;  // nobody needs it, and nobody has asked for it in the last 5 seconds
  void ResetLifeTime();

private:
  bundle::Assets assets_;
  std::vector<BundleRef> deps_;  // what it depends on stays as long as it does
  Ref<Node> template_;
  SoundClipRef sound_;
  std::shared_ptr<const Texture> texture_;
  mutable std::vector<Ref<Object>> owners_;
  double readyTime_ = 0;
};
