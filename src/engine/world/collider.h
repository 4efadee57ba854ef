#pragma once
// A box that rays and touches hit. It stands on its node's place, as shapes do, and can't be seen.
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
