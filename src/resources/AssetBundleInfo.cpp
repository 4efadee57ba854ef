/*
 * Turns one bundle file into scene objects, text, a sound or a texture. Instantiate() builds a new
 * object on each call, while the other content is read on first request, kept, and handed out as
 * pointers that share this bundle's reference count. isUnused() can therefore judge by that count,
 * the owners recorded by Retain() and the time since ResetLifeTime().
 */
#include "resources/AssetBundleInfo.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/ui/layouts.h"
#include "engine/world/scene_builder.h"
#include "resources/ObjectPool.h"

AssetBundleInfo::AssetBundleInfo(AssetBundleData data, std::unordered_set<BundleRef> deps)
    : data(std::move(data)), deps_(std::move(deps)), owners_(ListPool<Ref<Object>>::Get()) {}

AssetBundleInfo::~AssetBundleInfo() {
  HashSetPool<BundleRef>::Release(std::move(deps_));
  ListPool<Ref<Object>>::Release(std::move(owners_));
}

Node* AssetBundleInfo::Instantiate() {
  // For "layouts/mail/Page.xml", folder is "layouts", name is "mail/Page", and the new object is
  // called "Page".
  const auto file = std::filesystem::path(data.fullName).replace_extension();
  const auto folder = *file.begin();
  const auto name = file.lexically_relative(folder).string();
  Node& scene = engine().activeScene();
  Node* const made = folder == "layouts"  ? ui::layouts().build(name, scene)
                     : folder == "models" ? world::SceneBuilder::model(name, scene)
                                          : nullptr;
  if (!made) return nullptr;
  made->name = file.filename();
  Retain(made);
  return made;
}

std::shared_ptr<const std::string> AssetBundleInfo::text() {
  // A file that can't be read gives an empty text, not null, and isn't tried again.
  if (!text_) text_ = std::make_shared<std::string>(files::readNewest(data.fullName).value_or(""));
  return shared(text_);
}

SoundClipRef AssetBundleInfo::sound() {
  if (!sound_) sound_ = SoundClip::read(files::newest(data.fullName));
  return shared(sound_);
}

std::shared_ptr<const Texture> AssetBundleInfo::texture() {
  if (!texture_) texture_ = Texture::loadInBackground(files::newest(data.fullName));
  return shared(texture_);
}

void AssetBundleInfo::Retain(Ref<Object> owner) {
  std::erase_if(owners_, [](const auto& owner) { return !owner; });
  if (std::ranges::find(owners_, owner) == owners_.end()) owners_.push_back(owner);
}

bool AssetBundleInfo::isUnused() const {
  constexpr double minLifeTime = 5;
  // The one allowed reference is the manager's own. A higher count means that a caller, a
  // dependent bundle or handed-out content still needs this one.
  return weak_from_this().use_count() == 1 && std::ranges::none_of(owners_, [](const auto& owner) { return bool(owner); }) &&
         engine().time() - readyTime_ > minLifeTime;
}

void AssetBundleInfo::ResetLifeTime() { readyTime_ = engine().time(); }
