#pragma once
// Shows a sprite, or a plain coloured box if no sprite is set. If the sprite has a border, its corners aren't stretched.
#include "engine/sprite.h"
#include "engine/ui/effects.h"
#include "engine/ui/graphic.h"

namespace ui {

class Image : public Graphic {
public:
  const SpriteRef& sprite() const { return sprite_; }
  void setSprite(SpriteRef sprite);
  void setSprite(std::string_view name) { setSprite(sprites().find(name)); }

  enum class Kind { Simple, Tiled, Filled };
  Kind kind() const { return kind_; }
  void setKind(Kind kind);

  // The direction in which the image grows if its kind is Filled. Clockwise and CounterClockwise begin at the top.
  enum class Fill { Right, Left, Up, Down, Clockwise, CounterClockwise };
  float fill() const { return fill_; }
  void setFill(float part);  // shows this part of the image, 0 to 1; sets the kind to Filled
  void setFillDirection(Fill direction);

  // Call this for a sprite without transparent parts. Objects behind the image then needn't be drawn.
  void setOpaque(bool opaque) { opaque_ = opaque; }
  bool opaque() const override { return opaque_ && shownColor().a == 255; }

  void setKeepRatio(bool keep);  // shows the sprite as large as possible without distortion
  void setNativeSize();          // gives the object the size of the sprite

  glm::vec2 preferredSize() const override;
  void draw(const Brush& brush) override;

protected:
  void copyFrom(const Component& other) override;

private:
  SpriteRef sprite_;
  ShownSprite shown_;
  Kind kind_ = Kind::Simple;
  Fill direction_ = Fill::Right;
  float fill_ = 1;
  bool keepRatio_ = false, opaque_ = false;
};

}  // namespace ui
