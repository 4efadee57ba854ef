#pragma once
// A named part of a texture, and where sprites come from.
#include <functional>
#include <glm/vec2.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/texture.h"

struct Sprite {
  std::string name;
  std::shared_ptr<const Texture> texture;
  glm::vec2 at{0}, size{0};  // in texture pixels, from the texture's lower left corner
  struct Border {
    float left = 0, bottom = 0, right = 0, top = 0;  // what a sliced image doesn't stretch, in texture pixels
    bool operator==(const Border&) const = default;
  } border;
  float density = 1;  // texture pixels for each interface point

  glm::vec2 points() const { return size / density; }  // its native size
};
using SpriteRef = std::shared_ptr<const Sprite>;

class Sprites {
public:
  // Kept by name. Without a provider, or if it has none: content/sprites/<name>.svg or .png, else a drawn tile with
  // the sprite's short name. Only an empty name has no sprite.
  SpriteRef find(std::string_view name);

  using Provider = std::function<SpriteRef(std::string_view name)>;
  void provide(Provider provider);
  void forget();  // all that were found; what is shown stays

private:
  Provider provider_;
  std::unordered_map<std::string, SpriteRef> found_;
};

Sprites& sprites();
