#pragma once
// Protects the player from a control that appears under his finger while he taps quickly, for example the button "yes" of a
// question that he hasn't read.
//
// A control is *new* if it has appeared within 40 points of the last tap, and this tap was on another control. It takes no taps
// until it has been there for 0.25 seconds, and 0.38 seconds have passed since the previous tap. Ignored taps are previous taps,
// too, so the player has to pause. But after 1.2 seconds, the control takes every tap, because he may tap steadily on purpose.
//
// Controls that can spend or destroy much are marked with costly="yes" in their layout, or in that of the window around them. If
// such a control is new, it takes no taps until 0.5 seconds have passed since it has appeared and since the previous tap.
//
// - A control doesn't count as new if only the numbers in its texts change.
// - Controls with the same `tag` in their layouts count as one control, for example the back arrows of all screens.
// - The world behind the controls counts as one control. If a tap moves the camera, the world counts as new and costly.
// - What only blocks taps, such as the lock during a request, doesn't count as a control. The control behind it counts.
#include <cstdint>
#include <glm/vec2.hpp>
#include <optional>
#include <string>

#include "engine/component.h"

namespace ui {

// Marks a row or panel whose controls act on what it shows. If its texts or `version` change, these controls count as new.
class TapContext : public Component {
public:
  std::int64_t version = 0;  // for changes that the texts may not show, such as the number of rows in the list
};

class Costly : public Component {};  // the attribute costly="yes"

class SecondTap {
public:
  void watch();                                    // looks for a new control at the last touch; runs in every frame
  bool isTooEarly(glm::vec2 pixels) const;         // true if a tap at this position must be ignored now
  void pressed();                                  // remembers when a touch began; runs after isTooEarly()
  double pressedAt() const { return pressedAt_; }  // when the last touch began (engine().unscaledTime())
  void touched(glm::vec2 pixels);                  // remembers a touch that counts; runs before the touched control handles it

  // Call it if a tap moves the camera. What lies under the finger then counts as new and costly.
  void worldMoves();

private:
  struct Control {
    std::string name;  // describes the control and what it acts on; empty: the world
    bool costly = false;
  };
  static Control controlAt(glm::vec2 pixels);

  glm::vec2 pixels_{-10000};            // position of the last touch that counted; outside the screen before the first one
  std::optional<std::string> touched_;  // name of the control that was touched; nullopt if the camera has moved since then
  Control now_;                         // the control that is there now
  double pressedAt_ = 0;                // when the last touch began, even if it was ignored (engine().unscaledTime())
  double appearedAt_ = 0;               // when `now_` appeared
  std::uint64_t seenState_ = 0;         // value of engine().changes() when `now_` was determined
};

SecondTap& secondTap();

}  // namespace ui
