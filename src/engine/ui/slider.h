#pragma once
// Lets the player choose a value in a range by dragging the child "Handle". The child "Fill" shows the value.
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Slider : public Component, public PointerHandler {
public:
  Signal<float> changed;  // called when the player or code has changed the value

  float value() const { return value_; }
  void setValue(float value);
  float min() const { return min_; }
  float max() const { return max_; }
  void setRange(float min, float max);
  void setWhole(bool whole);  // whole numbers only
  void setVertical(bool vertical);
  bool interactable() const { return interactable_; }
  void setInteractable(bool interactable) { interactable_ = interactable; }

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override { show(); }
  void copyFrom(const Component& other) override;

private:
  float value_ = 0, min_ = 0, max_ = 1;
  bool whole_ = false, vertical_ = false, interactable_ = true;
  ChildLink fill_{*this, "Fill"}, handle_{*this, "Handle"};

  void show();
};

}  // namespace ui
