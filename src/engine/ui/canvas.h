#pragma once
// Draws everything below it, in the order of its number among the canvases; equal numbers in tree order. One without a
// canvas above it covers the screen.
#include "engine/ui/visual.h"

namespace ui {

class Canvas : public Visual {
public:
  int order() const { return order_; }
  void setOrder(int order);

  // A canvas inside another is drawn in its place in the tree, unless it overrides the sorting.
  void setOverrideSorting(bool override);

  bool outermost() const;
  void cover();  // gives an outermost one the place and size of the screen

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
