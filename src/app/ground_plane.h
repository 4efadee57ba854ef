#pragma once
// Soldiers and armies move on the ground, the plane of x and z: heights don't count for them.
#include <glm/vec3.hpp>
#include <vector>

class Node;

namespace Util {

float DistanceNoY(glm::vec3 src, glm::vec3 target);
void LookTarget(Node& src, glm::vec3 pos);                   // turns without tilting; a target within 0.2 changes nothing
glm::vec3 StepTo(glm::vec3 from, glm::vec3 to, float step);  // never beyond
void WalkTo(Node& src, glm::vec3 pos, float step);           // looks there, and goes

// Random places on the circle around `o`, at its height.
glm::vec3 GetRandomPos(glm::vec3 o, float r);
std::vector<glm::vec3> GetRandomPos(glm::vec3 o, float r, int createNum);

// `num` evenly spaced points from p1 to p2. Fewer than 4 make no line: they all stay (0, 0, 0).
std::vector<glm::vec3> GetLinePoss(glm::vec3 p1, glm::vec3 p2, int num);
std::vector<glm::vec3> CreateLineDef(const Node& obj);  // five places for defenders, across the front of `obj`

}  // namespace Util
