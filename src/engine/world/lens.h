#pragma once
// Converts places in the world into pixels of a camera's image. The values are calculated once per image.
#include <glm/mat4x4.hpp>

#include "engine/world/camera.h"
#include "engine/world/raster.h"

namespace world {

struct Lens {
  Camera::Settings settings;
  glm::mat4 view{0};  // from the world to the camera's right, up and forward
  glm::vec2 half{1};  // half of the visible size: at distance 1, or at any distance without perspective
  glm::ivec2 pixels{0};
  glm::vec2 aside{0};  // shifts the image by a fraction of a pixel

  Lens() = default;
  explicit Lens(const Camera& camera);
  bool isSameAs(const Lens& other) const;  // true if the images would look the same

  glm::vec3 seen(glm::vec3 world) const { return view * glm::vec4(world, 1); }
  bool reaches(glm::vec3 middle, float radius) const;  // true if a part of this ball may be visible
  // `seen` must be in front of the camera. This function is inline, because it runs for every point.
  Raster::Point onPicture(glm::vec3 seen) const {
    const float inverse = settings.orthographic ? 1 : 1 / seen.z;
    const glm::vec2 place = glm::vec2(seen.x, -seen.y) / half * inverse;
    return {(place + 1.0f) / 2.0f * glm::vec2(pixels) + aside, settings.orthographic ? 1 - seen.z / settings.farClip : inverse};
  }
  float distance(float nearness) const { return settings.orthographic ? settings.farClip * (1 - nearness) : 1 / nearness; }
};

}  // namespace world
