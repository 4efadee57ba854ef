#pragma once
// Shows a whole texture, such as the image of a camera.
#include "engine/ui/effects.h"
#include "engine/ui/graphic.h"

namespace ui {

class RawImage : public Graphic {
public:
  std::shared_ptr<const Texture> texture() const { return sprite_ ? sprite_->texture : nullptr; }
  void setTexture(std::shared_ptr<const Texture> texture);

  glm::vec2 preferredSize() const override { return sprite_ ? sprite_->size : glm::vec2(0); }
  void draw(const Brush& brush) override;

protected:
  void copyFrom(const Component& other) override;

private:
  SpriteRef sprite_;  // covers the whole texture
  ShownSprite shown_;
};

}  // namespace ui
