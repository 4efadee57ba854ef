#pragma once
// Positions and movements on the ground, which is the x-z plane. Distances ignore the height.
#include <glm/vec3.hpp>
#include <vector>

class Node;

namespace Util {

float DistanceNoY(glm::vec3 src, glm::vec3 target);
void LookTarget(Node& src, glm::vec3 pos);                   // turns `src` towards `pos`, unless `pos` is closer than 0.2
glm::vec3 StepTo(glm::vec3 from, glm::vec3 to, float step);  // returns `from`, moved towards `to` by `step`, but not past `to`
void WalkTo(Node& src, glm::vec3 pos, float step);           // turns `src` towards `pos` and moves it like StepTo()

// Random points on a horizontal circle with centre `o` and radius `r`.
glm::vec3 GetRandomPos(glm::vec3 o, float r);
std::vector<glm::vec3> GetRandomPos(glm::vec3 o, float r, int createNum);

// `num` evenly spaced points from p1 to p2. If `num` is below 4, all points are (0, 0, 0).
std::vector<glm::vec3> GetLinePoss(glm::vec3 p1, glm::vec3 p2, int num);
std::vector<glm::vec3> CreateLineDef(const Node& obj);  // five positions in front of a wall, for soldiers that attack it

}  // namespace Util
