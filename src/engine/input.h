#pragma once
// What the player does: touches, keys and text. The mouse is touch 0 of a phone. Positions are raw pixels, their origin
// at the bottom left. Play scripts and tests make input of their own, which takes the same road.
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
  // --- this frame
  const std::vector<Touch>& touches() const { return touches_; }
  bool multiTouch = false;                        // off: only one finger at a time is told of
  glm::vec2 pointer() const { return pointer_; }  // of the first finger, or where it last was
  bool keyDown(Key key) const { return now_.down.contains(key); }
  bool keyUp(Key key) const { return now_.up.contains(key); }
  bool keyHeld(Key key) const { return held_.contains(key); }
  bool takeKeyUp(Key key) { return now_.up.erase(key) > 0; }  // which nobody else hears of then
  const std::string& typed() const { return now_.text; }
  const std::string& composing() const { return composing_; }  // what an input method hasn't finished yet

  // Where text is typed, while it is: the device then shows its keyboard. Set by the field that has the cursor.
  std::optional<PixelArea> textField;

  // --- the interface under a point
  bool overInterface(int finger = 0) const;           // false while the finger touches nothing
  std::vector<Node*> cast(glm::vec2 pixels) const;    // every element that catches pointers, front to back
  Node* selected() const { return selected_.get(); }  // the field that was tapped last: it gets what is typed
  void select(Node* node);
  // Sends an event to this object alone, and tells whether it handled it.
  bool execute(Node& node, ui::PointerEvent::Kind kind, const ui::PointerEvent& event = {});

  // --- made input, for play scripts and tests: it arrives in the frames that follow, one after the other
  void tap(Node& node);  // in the middle of what can be seen of it then
  void tap(glm::vec2 pixels);
  void tapAgain() { tap(lastTouch_); }  // the same place, whatever is there by now
  void drag(glm::vec2 from, glm::vec2 to, int frames = 10);
  void drag(Node& node, glm::vec2 points, int frames = 10);
  std::optional<std::string> obstacle(Node& node) const;  // why a player couldn't touch it now
  void type(std::string text);                            // into the field that has the cursor
  void press(Key key, bool withShift = false);
  bool idle() const { return script_.empty() && waiting_.empty() && touches_.empty(); }  // all of it has arrived

  // --- what the device tells, since the last frame
  void touch(int finger, TouchPhase phase, glm::vec2 pixels);
  void keyChanged(Key key, bool down);
  void wheelTurned(glm::vec2 pixels, float notches);  // scrolls a list, or brings the world nearer: ui/wheel.h
  void textEntered(std::string_view text) { next_.text += text; }
  void textComposed(std::string unfinished) { composing_ = std::move(unfinished); }

  void beginFrame();  // takes all that, and tells the interface

private:
  struct Changes {
    std::set<Key> down, up;
    std::string text;
  };

  std::vector<Touch> touches_;
  std::deque<Touch> waiting_;  // touch changes that no frame has taken yet
  std::vector<ui::Pointer> pointers_;
  glm::vec2 pointer_{0};
  Ref<Node> selected_;
  Changes now_, next_;
  std::set<Key> held_;
  std::string composing_;
  std::deque<std::function<void()>> script_;  // one for each frame
  glm::vec2 lastTouch_{0};                    // where the latest one began

  void takeTouches();
  void take(const Touch& change);
};

DeviceInput& input();
