#pragma once
// Converts between quaternions and angles. x points to the right, y up and z forward. Angles are in degrees and turn about the x,
// y and z axis: 90 about y turns from forward to the right, 90 about x turns from forward to straight down.
#include <glm/gtc/quaternion.hpp>
#include <glm/vec3.hpp>

namespace rotation {

glm::quat fromDegrees(glm::vec3 degrees);        // rotates about z first, then x, then y
glm::vec3 toDegrees(const glm::quat& rotation);  // each angle is at least 0 and less than 360
glm::quat looking(glm::vec3 along);              // returns the rotation that looks in this direction without leaning to a side

// Turns an angle towards another angle, in the direction that is shorter. `factor` is the share of the way, from 0 to 1.
float towards(float fromDegrees, float toDegrees, float factor);

}  // namespace rotation
