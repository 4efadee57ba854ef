/*
 * Copies a camera's state into a lens, then uses this copy to detect an unchanged view, project
 * for the GPU, turn pictures to the camera and reject spheres out of sight.
 */
#include "engine/world/lens.h"

#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/vector_relational.hpp>

namespace world {

Lens::Lens(const Camera& camera)
    : settings(camera.settings()),
      view(camera.view()),
      half(camera.halfSizeAt(1)),
      pixels(glm::max(camera.pixels(), glm::vec2(1))) {}

bool Lens::isSameAs(const Lens& other) const {
  constexpr float tiny = 2e-4f;
  for (const int column : {0, 1, 2, 3})
    if (glm::any(glm::greaterThan(glm::abs(view[column] - other.view[column]), glm::vec4(tiny)))) return false;
  return settings == other.settings && half == other.half && pixels == other.pixels;
}

glm::mat4 Lens::projection() const {
  glm::mat4 matrix(1);
  matrix[0][0] = 1 / half.x;
  matrix[1][1] = -1 / half.y;
  if (settings.orthographic) {
    matrix[2][2] = 2 / settings.farClip;
    matrix[3][2] = -1;
  } else {  // without a limit in the distance, because shapes end only where they are hidden
    matrix[2][3] = 1;
    // The GPU divides by w, which is z here, so depth is 1 - 2 * nearClip / z: -1 at the near
    // plane, and towards 1 at infinity.
    matrix[3][2] = -2 * settings.nearClip;
    matrix[3][3] = 0;
  }
  return matrix;
}

glm::mat4 Lens::facing(const glm::mat4& toWorld) const {
  // The first row of the view's rotation is the camera's right axis in world coordinates.
  const glm::vec3 right(view[0].x, view[1].x, view[2].x);
  return {glm::vec4(right * glm::length(glm::vec3(toWorld[0])), 0),
          {0, glm::length(glm::vec3(toWorld[1])), 0, 0},
          toWorld[2],
          toWorld[3]};
}

bool Lens::reaches(glm::vec3 middle, float radius) const {
  const glm::vec3 at = toCamera(middle);
  if (at.z + radius < settings.nearClip || at.z - radius > settings.farClip) return false;
  for (const int axis : {0, 1}) {
    // The side planes of a perspective view are slanted, which widens the margin: with half 0.75
    // and radius 2, it is 2 * 1.25 = 2.5.
    const float edge = settings.orthographic ? half[axis] + radius : half[axis] * at.z + radius * std::hypot(1.0f, half[axis]);
    if (std::abs(at[axis]) > edge) return false;
  }
  return true;
}

}  // namespace world
