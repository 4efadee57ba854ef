#pragma once
// Gives its object the size that its text or image would like to have.
#include "engine/component.h"

namespace ui {

class Fit : public Component {
public:
  bool width = true, height = true;
  void arrange();  // now, for whoever needs the size before the frame's own layout

protected:
  void onEnable() override;
  void copyFrom(const Component& other) override;
};

}  // namespace ui
