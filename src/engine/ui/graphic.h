#pragma once
// What can be seen of an interface object.
#include "engine/color.h"
#include "engine/ui/brush.h"
#include "engine/ui/visual.h"

namespace ui {

class Graphic : public Visual {
public:
  Color color() const { return color_; }
  void setColor(Color color) { change(color_, color); }
  float alpha() const { return float(color_.a) / 255; }
  void setAlpha(float alpha) { setColor(color_.withAlpha(alpha)); }

  bool hit() const { return hit_; }  // catches pointers
  void setHit(bool hit) { hit_ = hit; }

  Effect effect() const { return effect_; }
  float strength() const { return strength_; }
  void setEffect(Effect effect, float strength = 1.5f);  // strength: how much brighter

  // Laid over its own colour by a control that shows its state.
  void setTint(Color tint) { change(tint_, tint); }
  Color shownColor() const { return color_ * tint_; }

  virtual glm::vec2 preferredSize() const { return {0, 0}; }
  virtual bool spills() const { return false; }  // it may draw outside of its object's rectangle
  virtual bool opaque() const { return false; }  // nothing behind its rectangle can be seen
  virtual void draw(const Brush& brush) = 0;

protected:
  void onCreate() override;
  void look(View& view) override { view.graphic = this; }
  void copyFrom(const Component& other) override;

  template <class T>
  void change(T& value, T to) {
    if (value == to) return;
    value = std::move(to);
    redraw();
  }
  // Also when it would like another size.
  template <class T>
  void changeContent(T& value, T to) {
    if (value == to) return;
    value = std::move(to);
    contentChanged();
  }
  void redraw();
  virtual void contentChanged();

private:
  Color color_, tint_;
  Effect effect_ = Effect::None;
  float strength_ = 1;
  bool hit_ = true;
};

}  // namespace ui
