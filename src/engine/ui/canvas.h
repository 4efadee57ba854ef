#pragma once
// An object belongs to the interface if it is below a canvas in the tree. A canvas that isn't inside another one covers the whole
// interface. If there are several such canvases, the one with the highest order() is in front. If the order() is the same, the
// one that comes later in the tree is in front.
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
