#pragma once
// Settings for a child of a Layout.
#include "engine/component.h"

namespace ui {

class LayoutItem : public Component {
public:
  float grow = 0;        // share of the free space in a row or column: 2 gets twice as much as 1; 0: the child keeps its size
  bool ignored = false;  // true: the layout doesn't place or resize this child

protected:
  void copyFrom(const Component& other) override {
    grow = static_cast<const LayoutItem&>(other).grow;
    ignored = static_cast<const LayoutItem&>(other).ignored;
  }
};

}  // namespace ui
