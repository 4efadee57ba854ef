#pragma once
// Contains objects of the UI, as children or further down the tree. A canvas that isn't inside another one covers the
// whole UI. If there are several such canvases, the one with the highest order() is in front. If the order() is the same,
// the one that comes later in the tree is in front.
#include "engine/ui/visual.h"

namespace ui {

class Canvas : public Visual {
public:
  int order() const { return order_; }
  void setOrder(int order);

  // A canvas inside another one is drawn in the order of the tree. If `override` is true, its own order() decides instead.
  void setOverrideSorting(bool override);

  bool outermost() const;
  void cover();  // gives an outermost canvas the size of the whole UI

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
