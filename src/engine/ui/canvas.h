#pragma once
// The interface consists of all objects that are below a canvas in the tree. A canvas with a higher order() is drawn in front of
// others. Canvases with the same order() are drawn in the order of the tree. A canvas without a parent canvas covers the whole
// interface.
#include "engine/ui/visual.h"

namespace ui {

class Canvas : public Visual {
public:
  int order() const { return order_; }
  void setOrder(int order);

  // If true, a canvas inside another one is sorted by its own order(). If false, it is drawn at its place in the tree.
  void setOverrideSorting(bool override);

  bool outermost() const;
  void cover();  // gives an outermost canvas the size of the whole interface

protected:
  void changeView(View& view) override;
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override;

private:
  int order_ = 0;
  bool override_ = false;
};

}  // namespace ui
