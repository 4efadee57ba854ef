#pragma once
// Shows a position, such as how far a list is scrolled. The player can change it by dragging the child "Handle".
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Scrollbar : public Component, public PointerHandler {
public:
  Signal<float> changed;  // called when the player or code has changed the value

  float value() const { return value_; }  // 0 to 1; 1 is the top of a vertical scrollbar
  void setValue(float value);
  float handleSize() const { return size_; }
  void setHandleSize(float part);  // 0 to 1: the visible share of the content
  void setVertical(bool vertical);

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override { show(); }
  void copyFrom(const Component& other) override;

private:
  float value_ = 0, size_ = 0.2f, grabbed_ = 0;
  bool vertical_ = false;
  ChildLink handle_{*this, "Handle"};

  void show();
};

}  // namespace ui
