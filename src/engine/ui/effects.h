#pragma once
// Grey or brighter copies of sprites. Objects that show the same copy share it. A copy is freed when no object shows it any more.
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
