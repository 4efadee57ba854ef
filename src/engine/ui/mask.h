#pragma once
// Hides the parts of the node's children that are outside the node's rectangle. Hidden parts can't be touched.
#include "engine/ui/visual.h"

namespace ui {

class Mask : public Visual {
protected:
  void changeView(View& view) override { view.clips = true; }
};

}  // namespace ui
