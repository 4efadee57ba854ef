#pragma once
// A sprite is a named part of a texture. The class Sprites finds sprites by name and caches them.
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
  glm::vec2 at{0}, size{0};  // in texture pixels; `at` is measured from the texture's lower left corner
  struct Border {
    float left = 0, bottom = 0, right = 0, top = 0;  // in texture pixels; the edges keep these widths when the image is stretched
    bool operator==(const Border&) const = default;
  } border;
  float density = 1;  // texture pixels per UI point

  glm::vec2 points() const { return size / density; }  // native size, in UI points
};
using SpriteRef = std::shared_ptr<const Sprite>;

class Sprites {
public:
  // Returns the sprite with this name: from the function that was set by provide(), or from its file in content/sprites
  // (sprite_file.h). If there is no such sprite, returns a tile that shows the last part of the name. Returns null if the name is
  // empty.
  SpriteRef find(std::string_view name);

  using Provider = std::function<SpriteRef(std::string_view name)>;
  void provide(Provider provider);
  void forget();  // clears the cache; sprites that are already shown don't change

private:
  Provider provider_;
  std::unordered_map<std::string, SpriteRef> found_;
};

Sprites& sprites();
