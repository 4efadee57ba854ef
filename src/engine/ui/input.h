#pragma once
// A text field. Its child "Text" shows the typed text. Its child "Placeholder" shows a hint while the field is empty.
#include "engine/signal.h"
#include "engine/ui/arranger.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class ScrollView;
class Text;

class Input : public Arranger, public PointerHandler {
public:
  Signal<const std::string&> changed;  // called when the player or code has changed the text
  Signal<const std::string&> ended;    // called when the field loses the focus, such as after a tap elsewhere

  const std::string& text() const { return text_; }
  void setText(std::string text);

  enum class Kind { Any, Number, Password };
  void setKind(Kind kind);
  void setLimit(int characters) { limit_ = characters; }  // 0: no limit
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
  bool moved_ = false;      // true if the text, the cursor or the focus has changed since the last layout
  std::size_t cursor_ = 0;  // number of letters before the cursor
  // One value for each letter typed since the field got the cursor: false if the field has refused it. A phone's keyboard doesn't
  // know this. To replace a word, it also deletes the refused letters.
  std::vector<bool> typed_;
  std::size_t caretAt_ = 0;  // the cursor's index in the shown text, including letters that the player is still composing
  ChildLink shown_{*this, "Text"}, placeholder_{*this, "Placeholder"};
  Ref<Node> caret_;

  void takeInput();
  void loseCursor();
  void focusNext();  // selects the next text field; the Tab key does this
  void type(std::u32string_view keys);
  void insert(std::u32string_view letters);
  bool put(char32_t letter, std::u32string& text);  // inserts a letter at the cursor; returns false if the field refuses it
  void replace(std::u32string letters);
  void show();
  ScrollView& window(Text& text);
};

}  // namespace ui
