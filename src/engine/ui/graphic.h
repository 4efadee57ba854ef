#pragma once
// What can be seen of an interface object.
#include "engine/color.h"
#include "engine/component.h"
#include "engine/ui/brush.h"

namespace ui {

enum class Effect { None, Gray, Bright };

class Graphic : public Component {
public:
  Color color() const { return color_; }
  void setColor(Color color);
  float alpha() const { return float(color_.a) / 255; }
  void setAlpha(float alpha);

  bool hit() const { return hit_; }  // catches pointers
  void setHit(bool hit) { hit_ = hit; }

  Effect effect() const { return effect_; }
  float strength() const { return strength_; }
  void setEffect(Effect effect, float strength = 1.5f);  // strength: how much brighter

  virtual glm::vec2 preferredSize() const { return {0, 0}; }
  virtual void draw(Brush& brush) = 0;

protected:
  void copyFrom(const Component& other) override;

private:
  Color color_;
  Effect effect_ = Effect::None;
  float strength_ = 1.5f;
  bool hit_ = true;
};

}  // namespace ui
