#pragma once
// What a child wants of the row or column it stands in.
#include "engine/component.h"

namespace ui {

class LayoutItem : public Component {
public:
  float grow = 0;        // its share of the room that is left
  bool ignored = false;  // it keeps its own place, as if the layout weren't there

protected:
  void copyFrom(const Component& other) override {
    grow = static_cast<const LayoutItem&>(other).grow;
    ignored = static_cast<const LayoutItem&>(other).ignored;
  }
};

}  // namespace ui
