/*
 * Wraps a texture in a sprite that covers all of it, so that the drawing code can apply the
 * graphic's effect and colour.
 */
#include "engine/ui/raw_image.h"

namespace ui {

void RawImage::setTexture(std::shared_ptr<const Texture> texture) {
  // The size is read first, because the next line moves `texture` away.
  const glm::vec2 size = texture ? glm::vec2(texture->size()) : glm::vec2(0);
  changeContent(sprite_, texture ? std::make_shared<Sprite>(Sprite{.texture = std::move(texture), .size = size}) : SpriteRef());
}

void RawImage::draw(const Brush& brush) {
  const Texture* shown = sprite_ ? shown_.of(sprite_, effect(), strength()).texture.get() : nullptr;
  brush.box({{0, 0}, brush.size}, brush.shaded(shownColor()), shown);
}

void RawImage::copyFrom(const Component& other) {
  Graphic::copyFrom(other);
  sprite_ = static_cast<const RawImage&>(other).sprite_;
}

}  // namespace ui
