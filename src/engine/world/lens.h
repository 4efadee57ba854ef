#pragma once
// A camera's settings and position, read once per image. Converts positions in the world to pixels of the image.
#include <glm/mat4x4.hpp>

#include "engine/world/camera.h"
#include "engine/world/raster.h"

namespace world {

struct Lens {
  Camera::Settings settings;
  glm::mat4 view{0};  // matrix from world to camera coordinates (x right, y up, z forward)
  glm::vec2 half{1};  // half of the visible width and height at distance 1; for an orthographic camera, at any distance
  glm::ivec2 pixels{0};
  glm::vec2 shift{0};  // moves the image by a fraction of a pixel; the average of several such images has smooth edges

  Lens() = default;
  explicit Lens(const Camera& camera);
  bool isSameAs(const Lens& other) const;  // true if images from both lenses would look the same

  glm::vec3 toCamera(glm::vec3 world) const { return view * glm::vec4(world, 1); }
  bool reaches(glm::vec3 middle, float radius) const;  // true if a part of this sphere may be visible
  // Converts camera coordinates to pixels. The result is meaningless if the point is behind the camera.
  Raster::Point toPixels(glm::vec3 point) const {
    const float inverse = settings.orthographic ? 1 : 1 / point.z;
    const glm::vec2 place = glm::vec2(point.x, -point.y) / half * inverse;
    return {(place + 1.0f) / 2.0f * glm::vec2(pixels) + shift, settings.orthographic ? 1 - point.z / settings.farClip : inverse};
  }
  glm::mat4 projection() const;  // for a GPU: from camera coordinates to an image whose first row is the top
  Raster::Mist mist() const {
    return {settings.horizon, settings.mistFrom, settings.orthographic ? 0 : 1 / (settings.mistTo - settings.mistFrom)};
  }
  // Returns the matrix of an upright picture that is turned towards the camera. `toWorld` is the matrix of its node.
  glm::mat4 facing(const glm::mat4& toWorld) const;
  float distance(float nearness) const { return settings.orthographic ? settings.farClip * (1 - nearness) : 1 / nearness; }
};

}  // namespace world
