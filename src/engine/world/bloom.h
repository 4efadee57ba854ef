#pragma once
// On a camera: light spills over from what is bright.
#include "engine/component.h"

class Texture;

namespace world {

class Bloom : public Component {
public:
  static void spill(Texture& picture);
};

}  // namespace world
