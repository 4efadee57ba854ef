#pragma once
// Shows a whole texture, such as a downloaded picture or what a camera sees.
#include "engine/ui/graphic.h"

namespace ui {

class RawImage : public Graphic {
public:
  const std::shared_ptr<const Texture>& texture() const { return texture_; }
  void setTexture(std::shared_ptr<const Texture> texture);

  glm::vec2 preferredSize() const override;
  void draw(Brush& brush) override;

protected:
  void copyFrom(const Component& other) override;

private:
  std::shared_ptr<const Texture> texture_;
};

}  // namespace ui
