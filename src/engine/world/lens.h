#pragma once
// How a camera turns places in the world into pixels, worked out once for a whole picture.
#include <glm/mat4x4.hpp>

#include "engine/world/camera.h"
#include "engine/world/raster.h"

namespace world {

struct Lens {
  Camera::Settings settings;
  glm::mat4 view{0};  // to right, up and forward of the camera
  glm::vec2 half{1};  // of what it sees: at distance 1, or everywhere
  glm::ivec2 pixels{0};
  glm::vec2 aside{0};  // moves the picture by parts of a pixel

  Lens() = default;
  explicit Lens(const Camera& camera);
  bool sameAs(const Lens& other) const;  // nobody could see the difference

  glm::vec3 seen(glm::vec3 world) const { return view * glm::vec4(world, 1); }
  bool reaches(glm::vec3 middle, float radius) const;  // a part of this ball may be in the picture
  Raster::Point onPicture(glm::vec3 seen) const {      // of what lies in front of it; here, since it is asked for every point
    const float inverse = settings.orthographic ? 1 : 1 / seen.z;
    const glm::vec2 place = glm::vec2(seen.x, -seen.y) / half * inverse;
    return {(place + 1.0f) / 2.0f * glm::vec2(pixels) + aside, settings.orthographic ? 1 - seen.z / settings.farClip : inverse};
  }
  float distance(float nearness) const { return settings.orthographic ? settings.farClip * (1 - nearness) : 1 / nearness; }
};

}  // namespace world
