/*
 * Keeps enabled lights registered in their space, and condenses a light into a Sunshine, which
 * calculates the colours of lit surfaces and of shadows per channel.
 */
#include "engine/world/light.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "engine/node.h"
#include "engine/world/space.h"

namespace world {

void Light::onEnable() { space().lights.join(*this); }
void Light::onDisable() { space().lights.leave(*this); }

void Light::copyFrom(const Component& other) {
  const auto& from = static_cast<const Light&>(other);
  color = from.color;
  shade = from.shade;
  shadows = from.shadows;
  layers = from.layers;
}

Sunshine Light::sunshine() const {
  return {true, node().worldRotation() * glm::vec3(0, 0, 1), color, shade, node().worldPosition().y, shadows};
}

Color Sunshine::on(Color own, glm::vec3 normal) const {
  if (!shines) return own;
  const float sun = std::max(0.0f, -glm::dot(normal, along)),
              sky = 0.85f + 0.15f * normal.y;  // surfaces that face down get less light than surfaces that face the sky
  const auto lit = [&](std::uint8_t own, std::uint8_t color, std::uint8_t shade) {
    // Sun and sky add up, so the sum must be limited before it becomes 8 bits: with the default
    // colours and the sun overhead, white ground gets red 190 + 112 = 302, stored as 255.
    return std::uint8_t(std::min(255.0f, float(own) * (float(color) * sun + float(shade) * sky) / 255));
  };
  return {lit(own.r, color.r, shade.r), lit(own.g, color.g, shade.g), lit(own.b, color.b, shade.b), own.a};
}

Color Sunshine::inShadow() const {
  const Color lit = on(Color::white, {0, 1, 0});
  const auto left = [](std::uint8_t shade, std::uint8_t lit) {
    // The share of the light that isn't the sun's: for that red, 112 * 255 / 255 = 112. A lit
    // value of 0 would otherwise divide by zero.
    return std::uint8_t(std::min(255, int(shade) * 255 / std::max<int>(lit, 1)));
  };
  return {left(shade.r, lit.r), left(shade.g, lit.g), left(shade.b, lit.b)};
}

}  // namespace world
