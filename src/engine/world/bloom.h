#pragma once
// Makes bright parts of a camera's image glow.
#include "engine/component.h"

class Texture;

namespace world {

class Bloom : public Component {
public:
  static constexpr int cell = 8;   // the glow is calculated once for each square of this width, not for each pixel
  static constexpr int reach = 4;  // the glow spreads twice over this number of squares
  static constexpr float bright = 150, strength = 1.2f;  // pixels glow if a channel is above `bright`

  static void addGlow(Texture& image);  // for images in memory; GpuRenderer does the same on the GPU
};

}  // namespace world
