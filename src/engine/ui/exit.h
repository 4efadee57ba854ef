#pragma once
// What is open says how it is closed, and is on the list of what is open while it is active.
//
// A control whose tap closes what it lies on is an exit: a cross, a "no", the shade around a panel. Its layout says so:
// exit="yes". What is closed in another way, such as a screen or a menu, has an exit of its own that knows how.
#include <functional>
#include <vector>

#include "engine/component.h"

namespace ui {

class Exit : public Component {
public:
  static void of(Node& open, std::function<void()> close);

  std::function<bool()> close;  // none: a tap. False: it stays open, and may be left aside
  bool leave();

protected:
  void onEnable() override;
  void onDisable() override;
};

std::vector<Ref<Exit>> exits();  // of all that can be seen, the topmost first

}  // namespace ui
