#pragma once
// Base class of components that change how their object is shown. Some changes also apply to the object's children.
#include <optional>

#include "engine/component.h"
#include "engine/pixel_area.h"

namespace ui {

class Graphic;

// How an object is shown. `alpha`, `hit` and `order` also apply to the object's children.
struct View {
  Graphic* graphic = nullptr;  // draws this object; null: the object itself is invisible
  float alpha = 1;
  bool hit = true;           // false: touches go through the object
  bool clips = false;        // true: the object's children are visible only inside its rectangle
  std::optional<int> order;  // objects with a higher order are drawn in front; without a value, the parent's order applies
};

class Visual : public Component {
private:
  friend class Stage;
  virtual void changeView(View& view) = 0;
};

}  // namespace ui
