#pragma once
// Input from the player: touches, keys and text. The mouse is finger 0. Positions are in screen pixels from the bottom left.
// Tests can simulate input.
#include <deque>
#include <functional>
#include <glm/vec2.hpp>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "engine/pixel_area.h"
#include "engine/touch.h"
#include "engine/ui/pointer.h"

// clang-format off
enum class Key { Back, Enter, Backspace, Delete, Left, Right, Home, End, Tab, Copy, Cut, Paste, F1, F2, F3, F4, F5,
                 BackQuote, PageUp, PageDown, Shift, A, G, O, P, W };
// clang-format on

class DeviceInput {
public:
  // --- input of this frame
  const std::vector<Touch>& touches() const { return touches_; }
  bool multiTouch = false;                        // false: only one finger at a time is reported
  glm::vec2 pointer() const { return pointer_; }  // current or last position of the first finger
  bool keyDown(Key key) const { return now_.down.contains(key); }
  bool keyUp(Key key) const { return now_.up.contains(key); }
  bool keyHeld(Key key) const { return held_.contains(key); }
  // Returns whether the key was released, and removes this event, so that later callers get false.
  bool takeKeyUp(Key key) { return now_.up.erase(key) > 0; }
  const std::string& typed() const { return now_.text; }       // '\b' stands for the Backspace key
  const std::string& composing() const { return composing_; }  // unfinished text of an input method, such as pinyin
  std::string takeComposing();                                 // returns the unfinished text and ends its composition

  // Area of the text field that has the cursor. While an area is set, a phone shows its keyboard.
  std::optional<PixelArea> textField;
  bool restartsInputMethod = false;  // set by takeComposing(), because the input method still has the text
  bool reopensKeyboard = false;      // set by a tap on the field that has the cursor, because its keyboard may be hidden

  // --- the UI under a point
  bool overInterface(int finger = 0) const;                // true while the finger is on an element of the UI
  bool isTooEarly(int finger) const;                       // true: the touch can only begin a drag (ui/second_tap.h)
  std::vector<Node*> touchableAt(glm::vec2 pixels) const;  // elements that can be touched at this point, front to back
  Node* selected() const { return selected_.get(); }       // the selected element, such as the text field that has the cursor
  void select(Node* node);
  // Sends an event to this node only, not to its parents. Returns whether the node handled the event.
  bool execute(Node& node, ui::PointerEvent::Kind kind, const ui::PointerEvent& event = {});

  // --- simulated input for tests. It is processed in the following frames, one step per frame.
  void tap(Node& node);  // taps the middle of the node's visible part
  void tap(glm::vec2 pixels);
  void tapAgain() { tap(lastTouch_); }  // taps where the latest touch began, even if another control is there now
  void drag(glm::vec2 from, glm::vec2 to, int frames = 10);
  void drag(Node& node, glm::vec2 points, int frames = 10);
  std::optional<std::string> obstacle(Node& node) const;  // the reason why the player can't touch this node now, if any
  void type(std::string text);                            // types into the field that has the cursor
  void press(Key key, bool withShift = false);
  // Returns true if all simulated input is processed and no finger touches the screen.
  bool idle() const { return script_.empty() && waiting_.empty() && touches_.empty(); }

  // --- input from the device since the last frame
  void touch(int finger, TouchPhase phase, glm::vec2 pixels);
  void cancelTouches();
  void keyChanged(Key key, bool down);
  void wheelTurned(glm::vec2 pixels, float notches);  // scrolls a list or zooms the world (ui/wheel.h)
  void textEntered(std::string_view text) { next_.text += text; }
  void textComposed(std::string unfinished) { composing_ = std::move(unfinished); }

  void beginFrame();  // processes the input since the last frame and sends it to the UI

private:
  struct Changes {
    std::set<Key> down, up;
    std::string text;
  };

  std::vector<Touch> touches_;
  std::deque<Touch> waiting_;  // touch changes that no frame has processed yet
  std::vector<ui::Pointer> pointers_;
  glm::vec2 pointer_{0};
  Ref<Node> selected_;
  Changes now_, next_;
  std::set<Key> held_;
  std::string composing_;
  std::deque<std::function<void()>> script_;  // simulated input, one entry per frame
  glm::vec2 lastTouch_{0};                    // position where the latest touch began
  double touchedAt_ = 0;                      // time of the latest event of a reported touch, in seconds

  void takeTouches();
  void take(const Touch& change);
};

DeviceInput& input();
