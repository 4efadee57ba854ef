#pragma once
// Base class of components that change how their object, or everything below it, is shown.
#include <optional>

#include "engine/component.h"
#include "engine/pixel_area.h"

namespace ui {

class Graphic;

struct View {
  Graphic* graphic = nullptr;  // only for this object; all other members also apply to everything below it
  float alpha = 1;
  bool hit = true;           // false: touches go through the object
  bool clips = false;        // true: everything below is visible only inside this object's rectangle
  std::optional<int> order;  // replaces the order() of the surrounding canvas
};

class Visual : public Component {
private:
  friend class Stage;
  virtual void changeView(View& view) = 0;
};

}  // namespace ui
