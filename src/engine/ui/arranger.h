#pragma once
// Base class of components that set their object's size or place its children. The class Stage calls arrange() after the
// object or its children have changed.
#include <glm/vec2.hpp>

#include "engine/component.h"

namespace ui {

class Arranger : public Component {
public:
  virtual void arrange() = 0;  // called by Stage, and by code that needs the new positions at once

protected:
  void onEnable() override;
  void onDisable() override;
  void requestLayout();  // call it when a property of this component has changed

private:
  friend class Stage;
  std::uint32_t seenChanges_ = 0;
  glm::vec2 seenSize_{-1};
};

}  // namespace ui
