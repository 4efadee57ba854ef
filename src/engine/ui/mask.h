#pragma once
// Limits everything below its object to the object's rectangle, for drawing and for pointers.
#include "engine/ui/visual.h"

namespace ui {

class Mask : public Visual {
protected:
  void look(View& view) override { view.clips = true; }
};

}  // namespace ui
