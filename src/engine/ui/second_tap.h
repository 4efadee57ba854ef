#pragma once
// Protects the player from a control that appears under his finger while he taps quickly, for example the button "yes" of a
// question that he hasn't read.
//
// A control is *new* if it lies within 40 points of the last tap that counted, and if something else was at the place of the new
// tap when the last tap began. It takes no taps until it has been there for 0.25 seconds, and 0.38 seconds have passed since the
// previous tap. Ignored taps are previous taps, too, so the player has to pause. But after 1.2 seconds, the control takes every
// tap, because he may tap steadily on purpose.
//
// Controls that can spend or destroy much are marked with costly="yes" in their layout, or in that of the window around them. If
// such a control is new, it takes no taps until 0.5 seconds have passed since it has appeared and since the previous tap. Until
// then it stays new, even if taps beside it count.
//
// - A control doesn't count as new if only numbers or colours change in its texts.
// - Controls with the same `tag` in their layouts count as one control, for example the back arrows of all screens.
// - The world behind the controls counts as one control. If a tap moves the camera, the world counts as new and costly.
// - The lock that covers everything during a request doesn't count. It has tag="lock".
#include <cstdint>
#include <glm/vec2.hpp>
#include <string>
#include <vector>

#include "engine/component.h"
#include "engine/pixel_area.h"

namespace ui {

// Marks a row or panel whose controls act on what it shows. If its texts or `version` change, these controls count as new.
class TapContext : public Component {
public:
  std::int64_t version = 0;  // for changes that the texts may not show, such as the number of rows in the list
};

class Costly : public Component {};  // the attribute costly="yes"

class SecondTap {
public:
  void watch();                                    // looks for new controls around the last tap; runs in every frame
  bool isTooEarly(glm::vec2 pixels) const;         // true if a tap at this position must be ignored now
  bool press(glm::vec2 pixels);                    // a touch begins; returns whether it can be a tap
  void remember(glm::vec2 pixels);                 // controls that are near `pixels` now don't count as new for the next tap
  double pressedAt() const { return pressedAt_; }  // when the last touch began (engine().unscaledTime())

  // Call it if a tap moves the camera. What lies near the finger then counts as new and costly.
  void worldMoves();

private:
  struct Control {
    PixelArea area{};
    std::string name;  // describes the control and what it acts on; empty: the world
    bool costly = false;
  };
  struct Moment {
    double time;                    // engine().unscaledTime()
    std::vector<Control> controls;  // around the last tap, front to back; also panels that only block taps
    const Control& at(glm::vec2 pixels) const;
  };
  void record();

  glm::vec2 pixels_{0};  // position of the last tap that counted
  // First: the controls when this tap began, except costly ones that stay new. Then one entry for each change.
  std::vector<Moment> moments_;
  bool worldMoved_ = false;      // true if the camera has moved since then
  double pressedAt_ = 0;         // when the last touch began, even if it was ignored (engine().unscaledTime())
  std::uint64_t seenState_ = 0;  // value of engine().changes() at the last of `moments_`
};

SecondTap& secondTap();

}  // namespace ui
