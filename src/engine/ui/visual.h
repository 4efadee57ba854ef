#pragma once
// A component with a part in how its object, or all below it, is shown.
#include <optional>

#include "engine/component.h"
#include "engine/pixel_area.h"

namespace ui {

class Graphic;

struct View {
  Graphic* graphic = nullptr;  // of this object alone; the rest holds for all below too
  float alpha = 1;
  bool hit = true;           // pointers don't go through
  bool clips = false;        // all below shows only inside this object
  std::optional<int> order;  // another place in the order of canvases
};

class Visual : public Component {
private:
  friend class Stage;
  virtual void look(View& view) = 0;
};

}  // namespace ui
