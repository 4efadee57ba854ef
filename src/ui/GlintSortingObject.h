#pragma once
// Where a picture of an effect is drawn among those of the screen that it lies on: by so much above the effect itself.
#include "engine/node.h"

class GlintSortingObject : public Component {
public:
  bool isAllowCustom = false;  // else it takes the index of its parent
  int sortIndex = 0;

  void SetSortIndex(int order);  // an object that draws nothing stays as it is
  void OnValidateChild() const;  // hands its index down

protected:
  void copyFrom(const Component& other) override;
};
