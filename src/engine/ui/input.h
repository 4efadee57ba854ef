#pragma once
// A field to type into. Its child "Text" shows what was typed, its child "Placeholder" what to type while it is empty.
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Input : public Behaviour, public PointerHandler {
public:
  Signal<const std::string&> changed;  // at each change, by the player or from code
  Signal<const std::string&> ended;    // the player is done: Enter, or a tap elsewhere

  const std::string& text() const { return text_; }
  void setText(std::string text);
  enum class Kind { Any, Number, Password };
  void setKind(Kind kind) { kind_ = kind; }
  void setLimit(int characters) { limit_ = characters; }  // 0: none
  void setLines(bool many) { many_ = many; }
  bool interactable() const { return interactable_; }
  void setInteractable(bool interactable);

  bool focused() const { return focused_; }
  void focus();
  void leave();

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override;
  void onUpdate() override;
  void onDisable() override;
  void copyFrom(const Component& other) override;

private:
  std::string text_;
  Kind kind_ = Kind::Any;
  int limit_ = 0;
  bool many_ = false, interactable_ = true, focused_ = false;
  ChildLink shown_{*this, "Text"}, placeholder_{*this, "Placeholder"};

  void show();
};

}  // namespace ui
