#pragma once
// Decides the order in which an effect's picture is drawn among the pictures of its screen.
#include "engine/node.h"

class GlintSortingObject : public Component {
public:
  bool isAllowCustom = false;  // false: the parent's sortIndex replaces this object's sortIndex
  int sortIndex = 0;

  void SetSortIndex(int order);  // does nothing if the object draws nothing
  void OnValidateChild() const;  // passes sortIndex on to the nodes below; nodes with isAllowCustom keep their own

protected:
  void copyFrom(const Component& other) override;
};
