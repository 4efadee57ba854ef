#pragma once
// A way to close something that is open. The back key uses the topmost active exit.
//
// A control that closes its screen or panel when tapped is an exit: a cross, a "no" button, the dark area around a panel. Mark it
// with exit="yes" in the layout. Use Exit::of for anything that is closed in another way, such as a menu.
#include <functional>
#include <vector>

#include "engine/component.h"

namespace ui {

class Exit : public Component {
public:
  static void of(Node& open, std::function<void()> close);

  // closes the screen, panel or menu. If this isn't set, the control is tapped instead. Returns false if closing isn't possible,
  // so that the next exit is tried
  std::function<bool()> close;
  bool leave();

protected:
  void onEnable() override;
  void onDisable() override;
};

std::vector<Ref<Exit>> exits();  // all visible exits, the topmost first

}  // namespace ui
