#pragma once
// Converts between quaternions and angles in degrees about the x, y and z axes. x points to the right, y up and z forward. A
// positive angle about y turns to the right, a positive angle about x turns down.
#include <glm/gtc/quaternion.hpp>
#include <glm/vec3.hpp>

namespace rotation {

glm::quat fromDegrees(glm::vec3 degrees);        // rotates about z first, then x, then y
glm::vec3 toDegrees(const glm::quat& rotation);  // angles from 0 to 360
glm::quat looking(glm::vec3 along);              // returns the rotation that looks in this direction, without roll

// Turns an angle towards another angle, in the shorter direction. `factor` is from 0 (no turn) to 1 (all the way).
float towards(float fromDegrees, float toDegrees, float factor);

}  // namespace rotation
