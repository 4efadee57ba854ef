#pragma once
// Result of loading a resource. Instead of this struct, a callback can take the loaded object, text, sound or texture itself,
// which is null if loading has failed. Example:
//   ResourceManager::Load("eff_levelup", BundleType::EFFECT, [](Node* effect) { ... });
#include <functional>
#include <memory>
#include <string>

#include "engine/node.h"
#include "engine/sound.h"
#include "engine/texture.h"

struct Resource {
  std::string name;
  Ref<Node> object;  // created from a template
  std::shared_ptr<const std::string> text;
  SoundClipRef sound;
  std::shared_ptr<const Texture> texture;  // texture of an atlas

  explicit operator bool() const { return object || text || sound || texture; }
  operator Node*() const { return object.get(); }
  operator std::shared_ptr<const std::string>() const { return text; }
  operator SoundClipRef() const { return sound; }
  operator std::shared_ptr<const Texture>() const { return texture; }
};

using LoadedHandler = std::function<void(const Resource& loaded)>;
