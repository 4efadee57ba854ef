#pragma once
// Base class of components that change how their object, or everything below it, is shown.
#include <optional>

#include "engine/component.h"
#include "engine/pixel_area.h"

namespace ui {

class Graphic;

// How an object is shown. `alpha`, `hit` and `order` also apply to everything below the object.
struct View {
  Graphic* graphic = nullptr;  // draws this object; null: the object itself is invisible
  float alpha = 1;
  bool hit = true;           // false: touches go through the object
  bool clips = false;        // true: everything below is visible only inside this object's rectangle
  std::optional<int> order;  // objects with a higher order are drawn in front; without a value, the parent's order applies
};

class Visual : public Component {
private:
  friend class Stage;
  virtual void changeView(View& view) = 0;
};

}  // namespace ui
