#pragma once
// Positions UI nodes, for example in front of objects in the 3D world.
#include <glm/vec3.hpp>
#include <vector>

class Node;

void placeOver(Node& node, glm::vec3 world);        // moves a UI node in front of the point `world` in the 3D world
void moveTo(Node& node, glm::vec3 interfacePoint);  // moves the node, but keeps its z coordinate
void keepInParent(Node& node);                      // moves the node completely into its parent, if it fits

// If controls of the city screen or the edge of the screen cover a part of `menu`, moves the camera a little. `world` is the
// place of the object in the 3D world that the menu belongs to. Call it when the menu has been laid out, one frame after it has
// opened.
void uncover(const Node& menu, glm::vec3 world);

// Returns `interfacePoint`, moved up or down if a round button there would cover one of the `places` in the 3D world.
glm::vec3 movedAwayFrom(const std::vector<glm::vec3>& places, glm::vec3 interfacePoint);
