#pragma once
// An invisible box that rays and touches can hit. The middle of its base is at the node's position.
#include <glm/vec3.hpp>

#include "engine/component.h"

namespace world {

class Collider : public Component {
public:
  glm::vec3 size{1};

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override { size = static_cast<const Collider&>(other).size; }
};

}  // namespace world
