#include "resources/AssetBundleInfo.h"

#include <algorithm>

#include "app/MainManager.h"
#include "engine/engine.h"

namespace {

// Templates wait here, where nothing of them runs or shows.
Node& templates() {
  Node& managers = MainManager::Instance();
  if (auto* found = managers.child("templates")) return *found;
  Node& made = managers.addChild("templates");
  made.setActive(false);
  return made;
}

std::string nameOf(const std::string& file) { return file.substr(0, file.rfind('.')); }

}  // namespace

AssetBundleInfo::AssetBundleInfo(AssetBundleData data, bundle::Assets assets, std::vector<BundleRef> deps)
    : data(std::move(data)), assets_(std::move(assets)), deps_(std::move(deps)) {}

AssetBundleInfo::~AssetBundleInfo() {
  if (template_) template_->destroy();
}

Node* AssetBundleInfo::Instantiate(bool enable) {
  if (!template_) {
    if (assets_.empty() || !assets_.begin()->first.ends_with(".xml")) return nullptr;
    templates();
    const auto name = nameOf(assets_.begin()->first);
    template_ = notBuilt("AssetBundleInfo.Instantiate", Ref<Node>());
    if (!template_) return nullptr;
    template_->name = name;
  }
  template_->setActive(false);  // nothing of a copy runs before it has its name
  Node& copy = template_->copy(engine().activeScene());
  copy.name = template_->name;
  copy.setActive(enable);
  Retain(copy);
  return &copy;
}

std::shared_ptr<const std::string> AssetBundleInfo::text() {
  if (assets_.empty()) return nullptr;
  return {shared_from_this(), &assets_.begin()->second};
}

SoundClipRef AssetBundleInfo::sound() {
  if (!sound_ && !assets_.empty()) sound_ = SoundClip::decode(assets_.begin()->second, nameOf(assets_.begin()->first));
  return sound_ ? SoundClipRef(shared_from_this(), sound_.get()) : nullptr;
}

std::shared_ptr<const Texture> AssetBundleInfo::texture() {
  if (!texture_ && !assets_.empty()) notBuilt("AssetBundleInfo.texture");
  return texture_ ? std::shared_ptr<const Texture>(shared_from_this(), texture_.get()) : nullptr;
}

void AssetBundleInfo::Retain(Ref<Object> owner) {
  std::erase_if(owners_, [](const auto& owner) { return !owner; });
  if (std::ranges::find(owners_, owner) == owners_.end()) owners_.push_back(owner);
}

bool AssetBundleInfo::isUnused() const {
  constexpr double minLifeTime = 5;
  return weak_from_this().use_count() == 1 && std::ranges::none_of(owners_, [](const auto& owner) { return bool(owner); }) &&
         engine().time() - readyTime_ > minLifeTime;
}

void AssetBundleInfo::ResetLifeTime() { readyTime_ = engine().time(); }
