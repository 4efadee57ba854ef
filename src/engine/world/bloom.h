#pragma once
// Makes bright parts of a camera's image glow.
#include "engine/component.h"

class Texture;

namespace world {

class Bloom : public Component {
public:
  static void addGlow(Texture& image);
};

}  // namespace world
