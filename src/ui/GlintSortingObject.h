#pragma once
// Decides the order in which an effect's picture is drawn among the pictures of its screen.
#include "engine/node.h"

class GlintSortingObject : public Component {
public:
  bool isAllowCustom = false;  // false: uses the parent's index
  int sortIndex = 0;

  void SetSortIndex(int order);  // does nothing if the object draws nothing
  void OnValidateChild() const;  // passes its index on to its children

protected:
  void copyFrom(const Component& other) override;
};
