#pragma once
// Sunlight, which shines along the node's forward direction. Shadows fall on a horizontal plane at the node's height.
#include <glm/vec3.hpp>

#include "engine/color.h"
#include "engine/component.h"
#include "engine/world/layers.h"

namespace world {

struct Sunshine {       // data of a Light, from which shapes calculate their colours
  bool shines = false;  // false: there is no light, so shapes keep their own colours
  glm::vec3 along{0, -1, 0};
  Color color, shade;
  float ground = 0;
  bool shadows = false;

  Color on(Color color, glm::vec3 normal) const;
  bool castsShadows() const { return shadows && along.y < 0; }
  Color inShadow() const;  // a shadow on flat ground multiplies the ground's colour by this
  bool operator==(const Sunshine&) const = default;
};

class Light : public Component {
public:
  Color color{190, 172, 138};  // direct light of the sun, added to `shade`
  Color shade{112, 122, 148};  // ambient light, which also reaches surfaces that face away from the sun
  bool shadows = true;
  std::uint32_t layers = layers::all;

  Sunshine sunshine() const;

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override;
};

}  // namespace world
