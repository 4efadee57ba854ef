#pragma once
// Draws everything below it. Canvases with higher numbers are drawn later; equal numbers in the order of the tree. An outermost
// canvas covers the screen.
#include "engine/ui/visual.h"

namespace ui {

class Canvas : public Visual {
public:
  int order() const { return order_; }
  void setOrder(int order);

  // On: a canvas inside another one is sorted by its own number. Off: it is drawn at its place in the tree.
  void setOverrideSorting(bool override);

  bool outermost() const;
  void cover();  // gives an outermost canvas the place and size of the screen

protected:
  void look(View& view) override;
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override;

private:
  int order_ = 0;
  bool override_ = false;
};

}  // namespace ui
