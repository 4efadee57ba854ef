/*
 * Builds rotations from angles and reads the angles back from the rotated axes. The order y * x *
 * z in fromDegrees() is what the formulas in toDegrees() depend on, so they must change together.
 */
#include "engine/rotation.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <glm/gtc/quaternion.hpp>
#include <glm/trigonometric.hpp>

namespace rotation {

glm::quat fromDegrees(glm::vec3 degrees) {
  const glm::vec3 angles = glm::radians(degrees);
  return glm::angleAxis(angles.y, glm::vec3(0, 1, 0)) * glm::angleAxis(angles.x, glm::vec3(1, 0, 0)) *
         glm::angleAxis(angles.z, glm::vec3(0, 0, 1));
}

glm::vec3 toDegrees(const glm::quat& rotation) {
  const glm::mat3 axes = glm::mat3_cast(rotation);
  const glm::vec3 right = axes[0], up = axes[1], forward = axes[2];
  // forward.y is -sin(x); rounding can push it just past 1, where asin() would give NaN.
  const float x = std::asin(std::clamp(-forward.y, -1.0f, 1.0f));
  const bool vertical = std::abs(forward.y) > 0.99999f;  // gimbal lock: y and z turn about the same axis, so z can be 0
  const float y = vertical ? std::atan2(-right.z, right.x) : std::atan2(forward.x, forward.z);
  const float z = vertical ? 0 : std::atan2(right.y, up.y);
  const glm::vec3 degrees = glm::degrees(glm::vec3(x, y, z));
  return degrees + 360.0f * glm::vec3(degrees.x < 0, degrees.y < 0, degrees.z < 0);
}

glm::quat looking(glm::vec3 along) {
  const float level = std::hypot(along.x, along.z);
  // A zero vector has no direction and gives the identity.
  if (level == 0 && along.y == 0) return {1, 0, 0, 0};
  return fromDegrees(glm::degrees(glm::vec3(std::atan2(-along.y, level), level == 0 ? 0 : std::atan2(along.x, along.z), 0)));
}

float towards(float fromDegrees, float toDegrees, float factor) {
  // The remainder lies between -180 and 180: from 350 to 10 the way is 20, and factor 0.5 returns
  // 360, unwrapped.
  const float way = std::remainder(toDegrees - fromDegrees, 360.0f);
  return fromDegrees + way * std::clamp(factor, 0.0f, 1.0f);
}

}  // namespace rotation
