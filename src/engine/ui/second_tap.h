#pragma once
// Protects the player from a quick second tap that hits another control than the first one: a control that appears where he has
// just touched the screen takes no taps for a moment. A control doesn't count as new if only the numbers in its texts change.
//
// Controls with the same `tag` in their layouts count as one control, for example the back arrows of all screens.
#include <cstdint>
#include <glm/vec2.hpp>
#include <string>

#include "engine/component.h"

namespace ui {

// Marks a row or panel whose controls act on what it shows. If its texts or `version` change, these controls count as new.
class TapContext : public Component {
public:
  std::int64_t version = 0;  // for changes that the texts may not show, such as the number of rows in the list
};

class SecondTap {
public:
  void watch();                       // looks for a new control at the last touch; runs in every frame
  void touched(glm::vec2 pixels);     // remembers a touch; runs before the touched control handles it
  bool isTooEarly(glm::vec2 pixels);  // true if a tap at this position must be ignored now

  // Call it after a tap that closes a panel. Ignores further taps at this position until the player pauses, because he could
  // otherwise hit a control behind the panel.
  void waitForPause() { untilPause_ = true; }

private:
  glm::vec2 pixels_{-10000};     // position of the last touch; outside the screen before the first one
  std::string touched_, now_;    // the control that was touched, and the control that is there now
  double touchedAt_ = 0;         // when it was touched (engine().unscaledTime())
  double appeared_ = 0;          // when `now_` appeared there
  std::uint64_t seenState_ = 0;  // value of engine().changes() when `now_` was determined
  bool untilPause_ = false;
};

SecondTap& secondTap();

}  // namespace ui
