#pragma once
// Parts of textures in the size in which they are shown, for renderers without a graphics chip: scaling takes many times as
// long as copying, and what is scaled looks the same however little of it is drawn again.
#include <SDL.h>

#include <cstdint>
#include <map>
#include <memory>
#include <span>
#include <tuple>

#include "engine/painter.h"

class ScaledSprites {
public:
  explicit ScaledSprites(SDL_Renderer& renderer) : renderer_(renderer) {}

  // Draws an upright rectangle in one colour. False if it is none, or not scaled.
  bool draw(std::uint64_t texture, SDL_Texture* from, std::span<const Vertex> corners, std::span<const int> indices);
  void forgetOldest();  // after a picture: the memory that they take is limited

private:
  struct Release {
    void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
  };
  struct Scaled {
    std::unique_ptr<SDL_Texture, Release> texture;
    std::uint64_t used = 0;
  };
  using Key = std::tuple<std::uint64_t, float, float, float, float, float, float>;  // texture, size, corners of its part

  SDL_Renderer& renderer_;
  std::map<Key, Scaled> all_;
  std::uint64_t pictures_ = 0;
  float pixels_ = 0;  // of all
};
