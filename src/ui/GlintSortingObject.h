#pragma once
// Sets the draw order of an image that belongs to an effect, so that the effect can be above or below other images of the screen.
#include "engine/node.h"

class GlintSortingObject : public Component {
public:
  bool isAllowCustom = false;  // true: keeps its own sortIndex; false: takes it from the parent
  int sortIndex = 0;

  void SetSortIndex(int order);  // does nothing if the node has no ui::Graphic
  void OnValidateChild() const;  // copies sortIndex to the nodes below, except those with isAllowCustom

protected:
  void copyFrom(const Component& other) override;
};
