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
  bool overridesSorting() const { return override_; }
  void setOverrideSorting(bool override);

  enum class Match { Screen, Width, Height };  // Screen: the width up to 16:9, else the height
  void setMatch(Match match);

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
  Match match_ = Match::Screen;
};

}  // namespace ui
