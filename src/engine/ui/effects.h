#pragma once
// The grey and brighter forms of a sprite: made once, shared, and kept as long as something shows them.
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
