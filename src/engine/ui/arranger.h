#pragma once
// Sizes its object, or places the children, after their content. The stage calls it only when something there has changed.
#include <glm/vec2.hpp>

#include "engine/component.h"

namespace ui {

class Arranger : public Component {
public:
  virtual void arrange() = 0;  // also for whoever needs the places before the frame's own layout

protected:
  void onEnable() override;
  void onDisable() override;
  void again();  // its own settings have changed

private:
  friend class Stage;
  std::uint32_t seenChanges_ = 0;
  glm::vec2 seenSize_{-1};
};

}  // namespace ui
