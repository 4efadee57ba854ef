#pragma once
// Converts rotations. x points to the right, y up and z forward. Angles are degrees about x, y and z: 90 about y turns from
// forward to the right, 90 about x looks straight down.
#include <glm/gtc/quaternion.hpp>
#include <glm/vec3.hpp>

namespace rotation {

glm::quat fromDegrees(glm::vec3 degrees);        // rotates about z first, then x, then y
glm::vec3 toDegrees(const glm::quat& rotation);  // each angle is from 0 up to 360
glm::quat looking(glm::vec3 along);              // looks in this direction and stays upright

// Turns one angle towards another, the shorter way. `factor` is the share of the way, from 0 to 1.
float towards(float fromDegrees, float toDegrees, float factor);

}  // namespace rotation
