#pragma once
// A field to type into. Its child "Text" shows what was typed, its child "Placeholder" what to type while it is empty.
#include "engine/signal.h"
#include "engine/ui/arranger.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class ScrollView;
class Text;

class Input : public Arranger, public PointerHandler {
public:
  Signal<const std::string&> changed;  // at each change, by the player or from code
  Signal<const std::string&> ended;    // the player is done: Enter, or a tap elsewhere

  const std::string& text() const { return text_; }
  void setText(std::string text);

  enum class Kind { Any, Number, Password };
  void setKind(Kind kind);
  void setLimit(int characters) { limit_ = characters; }  // 0: none
  void setManyLines(bool many) { manyLines_ = many; }
  bool interactable() const { return interactable_; }
  void setInteractable(bool interactable) { interactable_ = interactable; }

  bool focused() const { return focused_; }
  void focus();
  void leave();

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;
  void arrange() override;

protected:
  void onCreate() override { show(); }
  void onDisable() override {
    leave();
    Arranger::onDisable();
  }
  void copyFrom(const Component& other) override;

private:
  std::string text_;
  Kind kind_ = Kind::Any;
  int limit_ = 0;
  bool manyLines_ = false, interactable_ = true, focused_ = false;
  bool moved_ = false;       // the text or the caret, since it was last arranged
  std::size_t cursor_ = 0;   // letters before it
  std::size_t caretAt_ = 0;  // in what shows, where an input method has unfinished letters before it
  ChildLink shown_{*this, "Text"}, placeholder_{*this, "Placeholder"};
  Ref<Node> caret_;

  void takeInput();
  void focusNext();  // Tab
  void insert(std::u32string_view letters);
  void replace(std::u32string letters);
  void show();
  ScrollView& window(Text& text);
};

}  // namespace ui
