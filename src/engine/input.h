#pragma once
// What the player does: touches, keys and text. The mouse is touch 0 of a phone. Positions are raw pixels, their origin
// at the bottom left. Play scripts and tests make input of their own, which takes the same road.
#include <glm/vec2.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/node.h"
#include "engine/ui/pointer_event.h"

enum class TouchPhase { Began, Moved, Stationary, Ended, Cancelled };

struct Touch {
  int finger = 0;
  TouchPhase phase = TouchPhase::Began;
  glm::vec2 position{0}, delta{0};  // delta: since the frame before
};

enum class Key { Back, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, F1, F2, F3, F4, F5, BackQuote, Copy, Paste, SelectAll };

class PlayerInput {
public:
  PlayerInput();
  ~PlayerInput();

  // --- this frame
  const std::vector<Touch>& touches() const;
  bool multiTouch = false;      // off: only the first finger is told of
  glm::vec2 pointer() const;    // of the first finger, or where it last was
  float wheel() const;
  bool keyDown(Key key) const;  // went down this frame
  bool keyUp(Key key) const;
  bool keyHeld(Key key) const;

  // --- the interface under a point
  bool overInterface(int finger = 0) const;
  std::vector<Node*> cast(glm::vec2 pixels) const;  // every element that catches pointers, front to back
  // Sends an event to this object alone, and tells whether it handled it.
  bool execute(Node& node, ui::PointerEvent::Kind kind, ui::PointerEvent event = {});

  // --- made input, for play scripts and tests. It arrives in the frames that follow.
  void tap(Node& node);                                      // in the middle of what can be seen of it
  void tap(glm::vec2 pixels);
  void drag(glm::vec2 from, glm::vec2 to, int frames = 10);
  void drag(Node& node, glm::vec2 byPoints, int frames = 10);
  void type(std::string text);                               // into the field that has the cursor
  void press(Key key);
  void touch(int finger, TouchPhase phase, glm::vec2 pixels);  // in the next frame
  bool idle() const;                                         // all that was made has arrived

  // --- from the window: everything since the last frame
  void keyChanged(Key key, bool down);
  void textEntered(std::string text);
  void textEdited(std::string unfinished);  // what an input method still composes
  void wheelTurned(float by);

  void beginFrame();  // takes what has come, and sends pointer events to the interface

private:
  struct State;
  std::unique_ptr<State> state_;
};

PlayerInput& input();
