#pragma once
// Where a scroll view stands, or a position by itself; its child "Handle" is dragged along it.
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Scrollbar : public Component, public PointerHandler {
public:
  Signal<float> changed;  // by the player or from code

  float value() const { return value_; }  // 0 to 1; a vertical one is 1 at its top
  void setValue(float value);
  float handleSize() const { return size_; }
  void setHandleSize(float part);  // 0 to 1: how much of all can be seen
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
