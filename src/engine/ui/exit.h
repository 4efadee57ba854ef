#pragma once
// An exit lets the back key, and the arrow in a title bar, close a screen, panel or menu. If there are several exits, the
// frontmost one is used.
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

  // Closes the screen, panel or menu. Returns false if that isn't possible now; then the next exit is tried. If this function
  // isn't set, the back key taps the control instead.
  std::function<bool()> close;
  bool leave();
  bool isNew() const;  // true if it has just appeared, so the player hasn't seen it yet

protected:
  void onEnable() override;
  void onDisable() override;

private:
  double appearedAt_ = 0;  // engine().unscaledTime()
};

std::vector<Ref<Exit>> exits();  // the exits that the back key can use, from front to back

}  // namespace ui
