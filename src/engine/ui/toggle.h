#pragma once
// A switch. Its child "Checkmark" is visible while the switch is on.
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"
#include "engine/ui/toggle_group.h"

namespace ui {

class Toggle : public Component, public PointerHandler {
public:
  // Called after each change, whether a click or code has caused it. After a click, it is called before PointerTarget::click.
  Signal<bool> changed;

  bool on() const { return on_; }
  void setOn(bool on);
  bool interactable() const { return interactable_; }
  void setInteractable(bool interactable) { interactable_ = interactable; }

  ToggleGroup* group() const { return group_.get(); }
  void setGroup(ToggleGroup* group);

  bool handles(PointerEvent::Kind kind) const override { return kind == PointerEvent::Kind::Click; }
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override;
  void copyFrom(const Component& other) override;

private:
  bool on_ = false, interactable_ = true;
  Ref<ToggleGroup> group_;
  ChildLink checkmark_{*this, "Checkmark"};

  void show();
};

}  // namespace ui
