/*
 * A component that receives pointer events and reports a tap through clicked. It draws nothing
 * itself but tints the Graphic on its node, so its state is visible only if the node has one;
 * clicks work without it.
 */
#pragma once
#include "engine/signal.h"
#include "engine/ui/graphic.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Button : public Component, public PointerHandler {
public:
  Signal<> clicked;

  bool interactable() const { return interactable_; }
  void setInteractable(bool interactable);

  enum class Transition { None, Tint };  // Tint: darker while pressed; darker and partly transparent while disabled
  void setTransition(Transition transition);

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override { showState(); }
  void onDisable() override;
  void copyFrom(const Component& other) override;

private:
  Transition transition_ = Transition::Tint;
  bool interactable_ = true, pressed_ = false;

  void showState();
};

}  // namespace ui
