#pragma once
// Creates grey or brighter copies of sprites. Objects with the same sprite and effect share one copy.
#include "engine/sprite.h"
#include "engine/ui/brush.h"

namespace ui {

class ShownSprite {
public:
  const Sprite& of(const SpriteRef& sprite, Effect effect, float strength);

private:
  SpriteRef source_;
  Effect effect_ = Effect::None;
  float strength_ = 0;
  Sprite made_;
};

}  // namespace ui
