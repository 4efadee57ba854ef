#pragma once
// Sets the draw order of an image that belongs to an effect: it can be in front of other images of the screen, or behind them.
#include "engine/node.h"

class GlintSortingObject : public Component {
public:
  bool isAllowCustom = false;  // true: OnValidateChild() of the parent doesn't change sortIndex
  int sortIndex = 0;

  void SetSortIndex(int order);  // does nothing if the node has no ui::Graphic
  // Copies sortIndex to all descendants of the node. Exception: a descendant with isAllowCustom keeps its own value, and copies
  // that value to its own descendants.
  void OnValidateChild() const;

protected:
  void copyFrom(const Component& other) override;
};
