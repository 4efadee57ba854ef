#pragma once
// What a load answers with. A handler takes what it expects, and gets none if it couldn't be loaded:
//   ResourceManager::Load("eff_levelup", BundleType::EFFECT, [](Node* effect) { ... });
#include <functional>
#include <memory>
#include <string>

#include "engine/node.h"
#include "engine/texture.h"

struct Resource {
  std::string name;
  Ref<Node> object;                            // an object made from a template
  std::shared_ptr<const std::string> content;  // of a text or sound file
  std::shared_ptr<const Texture> texture;      // of an atlas

  explicit operator bool() const { return object || content || texture; }
  operator Node*() const { return object.get(); }
  operator std::shared_ptr<const std::string>() const { return content; }
  operator std::shared_ptr<const Texture>() const { return texture; }
};

using LoadedHandler = std::function<void(const Resource& loaded)>;
