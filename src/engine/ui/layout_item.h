#pragma once
// Settings for a child of a Layout.
#include "engine/component.h"

namespace ui {

class LayoutItem : public Component {
public:
  float grow = 0;        // the child's share of the free space in a row or column; 0: keeps its size
  bool ignored = false;  // the layout doesn't move this child

protected:
  void copyFrom(const Component& other) override {
    grow = static_cast<const LayoutItem&>(other).grow;
    ignored = static_cast<const LayoutItem&>(other).ignored;
  }
};

}  // namespace ui
