#pragma once
// Turning things. x points to the right, y up and z forward; angles are degrees about x, y and z: 90 about y turns from
// forward to the right, 90 about x looks straight down.
#include <glm/gtc/quaternion.hpp>
#include <glm/vec3.hpp>

namespace rotation {

glm::quat fromDegrees(glm::vec3 degrees);        // about z first, then x, then y
glm::vec3 toDegrees(const glm::quat& rotation);  // each from 0 up to 360
glm::quat looking(glm::vec3 along);              // forward is that way, and up stays up

// The factor is kept within 0 and 1; angles take the shorter way.
float towards(float fromDegrees, float toDegrees, float factor);

}  // namespace rotation
