#pragma once
// Shows the objects below its node only inside the node's rectangle. The hidden parts can't be touched, either.
#include "engine/ui/visual.h"

namespace ui {

class Mask : public Visual {
protected:
  void changeView(View& view) override { view.clips = true; }
};

}  // namespace ui
