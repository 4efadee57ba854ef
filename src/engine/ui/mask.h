#pragma once
// Hides the parts of all objects below its own object that are outside of its rectangle. Pointers can't touch the hidden parts.
#include "engine/ui/visual.h"

namespace ui {

class Mask : public Visual {
protected:
  void look(View& view) override { view.clips = true; }
};

}  // namespace ui
