#pragma once
// Parts of textures in the size in which they are shown: scaling takes many times as long as copying.
#include <cstdint>
#include <glm/vec2.hpp>
#include <map>
#include <tuple>
#include <vector>

#include "engine/color.h"

class ScaledSprites {
public:
  struct Part {
    const Color* pixels;  // of the whole texture
    glm::ivec2 texture;
    std::uint64_t version;
    glm::ivec2 from, to;  // `to` lies before `from` where it is mirrored
  };
  struct Scaled {
    std::vector<Color> pixels;
    bool plain = false;  // all of them are alike: a shade, drawn in a fraction of the time
    std::uint64_t used = 0;
  };
  // `lasting`: it will be asked for again. It is there until the next call, or the picture's end.
  const Scaled& in(glm::ivec2 size, const Part& part, bool lasting);
  void forgetOldest();  // after a picture: the memory that they take is limited

private:
  using Key = std::tuple<std::uint64_t, int, int, int, int, int, int>;  // version, size, corners of its part

  std::map<Key, Scaled> all_;
  Scaled passing_;
  std::uint64_t pictures_ = 0;
  std::size_t pixels_ = 0;  // of all
};
