#pragma once
// What lies below its object shows, and catches pointers, only inside the object's rectangle.
#include "engine/ui/visual.h"

namespace ui {

class Mask : public Visual {
protected:
  void look(View& view) override { view.clips = true; }
};

}  // namespace ui
