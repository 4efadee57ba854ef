#pragma once
// Base class of all visible components of the UI.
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

  bool hit() const { return hit_; }  // false: touches go through to the object behind
  void setHit(bool hit) { hit_ = hit; }

  Effect effect() const { return effect_; }
  float strength() const { return strength_; }
  void setEffect(Effect effect, float strength = 1.5f);  // strength: brightness factor of Effect::Bright

  // Multiplies the object's colour by `tint`. A button uses this to show that it is pressed or disabled.
  void setTint(Color tint) { change(tint_, tint); }
  Color shownColor() const { return color_ * tint_; }

  virtual glm::vec2 preferredSize() const { return {0, 0}; }
  virtual bool overflows() const { return false; }  // true if the graphic may draw outside the object's rectangle
  virtual bool opaque() const { return false; }     // true if the graphic hides everything behind the object's rectangle
  virtual void draw(const Brush& brush) = 0;

protected:
  void onCreate() override;
  void changeView(View& view) override { view.graphic = this; }
  void copyFrom(const Component& other) override;

  template <class T>
  void change(T& value, T to) {
    if (value == to) return;
    value = std::move(to);
    redraw();
  }
  // Like change(), but also requests a new layout, because the preferred size may change.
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
