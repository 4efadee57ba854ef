#pragma once
// Caches parts of textures in the size in which they are drawn, because scaling is many times slower than copying.
#include <cstdint>
#include <glm/vec2.hpp>
#include <map>
#include <tuple>
#include <vector>

#include "engine/color.h"

class ScaledSprites {
public:
  struct Part {
    const Color* pixels;  // pixels of the whole texture
    glm::ivec2 texture;
    std::uint64_t version;
    glm::ivec2 from, to;  // corners of the part; if it is mirrored, to.x < from.x or to.y < from.y
  };
  struct Scaled {
    std::vector<Color> pixels;
    bool plain = false;  // true if all pixels are equal; drawing is then much faster
    std::uint64_t used = 0;
  };
  // Returns a part of a texture, scaled to `size`. The result is valid until forgetOldest() if `cached` is true, otherwise only
  // until the next call of get().
  const Scaled& get(glm::ivec2 size, const Part& part, bool cached);
  void forgetOldest();  // limits the memory of the cache; call it after each frame

private:
  using Key = std::tuple<std::uint64_t, int, int, int, int, int, int>;  // texture's version, scaled size, corners of the part

  std::map<Key, Scaled> all_;
  Scaled uncached_;
  std::uint64_t frame_ = 0;
  std::size_t pixels_ = 0;  // number of pixels in the cache
};
