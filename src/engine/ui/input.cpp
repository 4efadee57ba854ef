/*
 * Edits a line or several lines of text with the keyboard of a computer or phone. Select gives the
 * field the focus, UpdateSelected then runs takeInput(), and Deselect or leave() ends in
 * loseCursor(). Edits are made on decoded letters, so cursor_ counts letters and not bytes, and
 * replace() stores the result and reports it. show() puts the text, with unfinished letters and
 * the caret, into the child's Text and requests a layout, in which arrange() places the caret and
 * scrolls to it.
 */
#include "engine/ui/input.h"

#include <algorithm>
#include <glm/common.hpp>

#include "engine/clipboard.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/font.h"
#include "engine/input.h"
#include "engine/ui/image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/utf8.h"

namespace ui {

void Input::setText(std::string text) {
  if (text == text_) return;
  text_ = std::move(text);
  cursor_ = utf8::decode(text_).size();
  show();
  changed(text_);
}

void Input::setKind(Kind kind) {
  kind_ = kind;
  show();
}

void Input::focus() { input().select(&node()); }

void Input::leave() {
  if (!focused_) return;
  input().select(nullptr);
  // A hidden field gets no Deselect event, so loseCursor() must be called here. If a listener of `ended` has selected the field
  // again, the field keeps its cursor.
  if (input().selected() != &node()) loseCursor();
}

void Input::loseCursor() {
  // Makes a second call do nothing, as when input().select() in leave() has already caused a
  // Deselect. Clearing focused_ before `ended` is called also lets a listener select the field
  // again.
  if (!std::exchange(focused_, false)) return;
  input().textField.reset();
  insert(utf8::decode(input().takeComposing()));  // the player sees unfinished letters as part of the text
  // A phone's keyboard adds a blank to a suggested word. At the end of a name, the player wouldn't see it. In fields with several
  // lines, he writes sentences, and may continue after the blank.
  auto* const shown = shown_.get();
  auto* const text = shown ? shown->get<Text>() : nullptr;
  // A text of nothing but blanks becomes empty, because find_last_not_of() returns npos and npos +
  // 1 is 0.
  if (kind_ == Kind::Any && text_.ends_with(' ') && !(text && text->wraps()) && device().hasScreenKeyboard())
    replace(utf8::decode(text_.substr(0, text_.find_last_not_of(' ') + 1)));
  show();
  ended(text_);
}

bool Input::handles(PointerEvent::Kind kind) const {
  using enum PointerEvent::Kind;
  // Deselect is accepted even while the field is disabled, so that a field disabled during typing
  // still loses its cursor.
  return kind == Deselect || (interactable_ && (kind == Select || kind == UpdateSelected || kind == Click));
}

void Input::handle(PointerEvent::Kind kind, const PointerEvent&) {
  using enum PointerEvent::Kind;
  if (kind == UpdateSelected) return takeInput();
  if (kind == Select) {
    focused_ = true;
    cursor_ = utf8::decode(text_).size();
    // Backspaces are matched with the keys typed since the field got the focus, so older records
    // must go.
    typed_.clear();
    input().textField = areaOf(node());
    show();
  } else if (kind == Deselect) {
    loseCursor();
  } else if (kind == Click) {
    input().reopensKeyboard = focused_;
  }
}

void Input::takeInput() {
  // The keys that move the cursor come first, so Delete works at the new position. These letters
  // are the text before any edit; type() and insert() decode text_ again.
  const std::u32string letters = utf8::decode(text_);
  auto& keys = input();
  if (keys.keyDown(Key::Left) && cursor_ > 0) --cursor_;
  if (keys.keyDown(Key::Right) && cursor_ < letters.size()) ++cursor_;
  if (keys.keyDown(Key::Home)) cursor_ = 0;
  if (keys.keyDown(Key::End)) cursor_ = letters.size();
  if (keys.keyDown(Key::Delete) && cursor_ < letters.size()) replace(letters.substr(0, cursor_) + letters.substr(cursor_ + 1));
  // A password never gets to the clipboard from here. There is no selection, so Copy and Cut take
  // the whole text.
  if ((keys.keyDown(Key::Copy) || keys.keyDown(Key::Cut)) && kind_ != Kind::Password) {
    setClipboardText(text_);
    if (keys.keyDown(Key::Cut)) replace(U"");
  }
  if (keys.keyDown(Key::Paste)) insert(utf8::decode(clipboardText()));
  if (!keys.typed().empty()) type(utf8::decode(keys.typed()));
  if (keys.keyDown(Key::Enter) && manyLines_) insert(U"\n");
  if (keys.keyDown(Key::Tab)) return focusNext();
  // Leaving needs no show() here, because loseCursor() calls it.
  if (keys.takeKeyUp(Key::Back) || (keys.keyDown(Key::Enter) && !manyLines_)) leave();
  else show();
}

void Input::focusNext() {
  auto fields = engine().findAll<Input>();
  std::erase_if(fields, [](const Input* each) { return !each->interactable_ || !each->node().active(); });
  const auto self = std::ranges::find(fields, this);
  // After the last field comes the first again. If this field has been filtered out, the focus
  // stays where it is.
  if (self != fields.end()) (self + 1 == fields.end() ? fields.front() : self[1])->focus();
}

// Records in typed_ for each key whether it was accepted, because a phone's keyboard also counts
// letters that the field has refused. If "a" was accepted and the next letter refused, typed_ is
// {true, false}. When the keyboard sends two Backspaces and a new word, the first removes just the
// record and the second deletes the "a".
void Input::type(std::u32string_view keys) {
  std::u32string all = utf8::decode(text_);
  // The cursor can lie behind the end, since replace() doesn't move it, for example after Cut.
  cursor_ = std::min(cursor_, all.size());
  for (const char32_t key : keys) {
    if (key != U'\b') {
      typed_.push_back(put(key, all));
      continue;
    }
    // With a single Backspace, the player deletes a letter that he sees. Several keys at once replace a word.
    const auto deleted = keys.size() == 1 ? std::find(typed_.rbegin(), typed_.rend(), true) : typed_.rbegin();
    // Without a matching record, the Backspace applies to text that was there before, which the
    // player sees.
    const bool isSeen = deleted == typed_.rend() || *deleted;
    if (deleted != typed_.rend()) typed_.erase(std::next(deleted).base());
    if (isSeen && cursor_ > 0) all.erase(--cursor_, 1);
  }
  replace(std::move(all));
}

void Input::insert(std::u32string_view letters) {
  std::u32string all = utf8::decode(text_);
  cursor_ = std::min(cursor_, all.size());
  for (const char32_t letter : letters) put(letter, all);
  replace(std::move(all));
}

bool Input::put(char32_t letter, std::u32string& text) {
  const auto isAllowed = [&] {
    // Decided before the kind, so a number field with several lines accepts line breaks too.
    if (letter < U' ') return letter == U'\n' && manyLines_;
    if (kind_ == Kind::Number) return letter >= U'0' && letter <= U'9';
    // A password is shown as dots, so the font needn't contain its letters.
    return kind_ == Kind::Password || Font::has(letter);
  };
  // The limit counts letters, not bytes, and 0 means no limit. A refused letter leaves the cursor
  // where it is.
  if ((limit_ > 0 && text.size() >= std::size_t(limit_)) || !isAllowed()) return false;
  text.insert(cursor_++, 1, letter);
  return true;
}

// Leaves the cursor and the display to the caller, and calls `changed` only if the text really
// differs.
void Input::replace(std::u32string letters) {
  std::string text = utf8::encode(letters);
  if (text == text_) return;
  text_ = std::move(text);
  changed(text_);
}

void Input::show() {
  auto* const shown = shown_.get();
  auto* const text = shown ? shown->get<Text>() : nullptr;
  if (!text) return;
  std::u32string letters = utf8::decode(text_);
  if (kind_ == Kind::Password) letters.assign(letters.size(), U'•');
  cursor_ = std::min(cursor_, letters.size());
  std::u32string composing = focused_ ? utf8::decode(input().composing()) : U"";
  if (kind_ == Kind::Password) composing.assign(composing.size(), U'•');
  const std::size_t caretAt = cursor_ + composing.size();
  // insert() changes `letters` itself, so the placeholder below also disappears while the first
  // letters are still unfinished.
  std::string whole = utf8::encode(letters.insert(cursor_, composing));
  const bool wasFocused = caret_ && caret_->activeSelf();
  // returns if nothing has changed, because a new layout would undo the player's scrolling
  if (whole == text->text() && caretAt == caretAt_ && focused_ == wasFocused) return;
  text->setPlain(std::move(whole));
  if (auto* placeholder = placeholder_.get()) placeholder->setActive(letters.empty());
  caretAt_ = caretAt;
  // Tells the next arrange() to scroll to the cursor once; later layouts leave the player's
  // scrolling alone.
  moved_ = true;
  if (!caret_ && focused_) {
    caret_ = shown->addChild("Caret");
    caret_->add<Image>().setHit(false);
  }
  if (caret_) caret_->setActive(focused_);
  requestLayout();
}

// Returns the scroll view around the text, which makes long texts scrollable. Creates it at the first call.
ScrollView& Input::window(Text& text) {
  Node& shown = text.node();
  if (auto* const window = shown.parent()->get<ScrollView>()) return *window;
  Node& window = node().addChild("Viewport");
  // The window takes over the rectangle of the text, so this must happen before the text gets its
  // new one below.
  window.setRect(*shown.rect());
  shown.setParent(window);
  // Stretched over the window and fixed at its top left, so that sizeDelta is just the amount by
  // which the text is larger than the window.
  shown.setRect({.anchorMin = {0, 0}, .anchorMax = {1, 1}, .pivot = {0, 1}, .sizeDelta = {0, 0}});
  text.setHit(true);
  auto& view = window.add<ScrollView>();
  view.vertical = text.wraps();
  view.horizontal = !text.wraps();
  view.elastic = false;
  return view;
}

void Input::arrange() {
  auto* const shown = shown_.get();
  auto* const text = shown ? shown->get<Text>() : nullptr;
  if (!text) return;
  constexpr float caretWidth = 2;
  const glm::vec2 room = window(*text).node().size();
  const glm::vec2 needed =
      text->wraps() ? glm::vec2(0, text->preferredHeight()) : glm::vec2(text->preferredWidth() + caretWidth, 0);
  // A text that needs 150 in a room of 100 gets 50 more than the window and can be scrolled. A
  // shorter one gets 0 and fills the window.
  shown->changeRect([&](Rect& rect) { rect.sizeDelta = glm::max(needed - room, glm::vec2(0)); });

  const float size = float(text->fontSize());
  const glm::vec2 at = text->cursors()[std::min(caretAt_, std::size_t(text->characterCount()))];
  if (caret_) {
    caret_->get<Image>()->setColor(text->color());
    caret_->setRect({.anchorMin = {0, 1},
                     .anchorMax = {0, 1},
                     .pivot = {0, 1},
                     .anchoredPosition = at - glm::vec2(0, size * 0.08f),
                     .sizeDelta = {caretWidth, size * 1.1f}});
  }
  // After a change, scrolls to the cursor if the field has the focus, otherwise to the beginning of the text.
  if (!std::exchange(moved_, false)) return;
  shown->changeRect([&](Rect& rect) {
    if (!focused_) return void(rect.anchoredPosition = {0, 0});
    // The lower right corner of the caret; `at` is the upper left one, with y negative below the
    // top of the text.
    const glm::vec2 end = at + glm::vec2(caretWidth, -text->lines().front().height);
    // The limits of the text's position between which the whole caret is visible. With a room of
    // 100 and the caret at 130, x must lie between -130 and 100 - 132 = -32.
    const glm::vec2 low(-at.x, -room.y - end.y), high(room.x - end.x, -at.y);
    // Moves the text no further than needed: from 0 to -32 in this example, and not at all if the
    // caret is already visible. If the window is too small for both limits, `low` wins.
    const glm::vec2 place = glm::max(glm::min(rect.anchoredPosition, high), low);
    rect.anchoredPosition = text->wraps() ? glm::vec2(0, place.y) : glm::vec2(place.x, 0);
  });
}

// Focus, cursor, typed_ and caret_ are left out, since they belong to the editing of one field.
void Input::copyFrom(const Component& other) {
  const auto& from = static_cast<const Input&>(other);
  text_ = from.text_;
  kind_ = from.kind_;
  limit_ = from.limit_;
  manyLines_ = from.manyLines_;
  interactable_ = from.interactable_;
  shown_.copyFrom(from.shown_);
  placeholder_.copyFrom(from.placeholder_);
}

}  // namespace ui
