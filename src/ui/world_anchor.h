#pragma once
// Keeps UI nodes at positions of the world.
#include <glm/vec3.hpp>
#include <vector>

class Node;

void placeOver(Node& node, glm::vec3 world);        // moves a UI node to the point where the main camera shows this position
void moveTo(Node& node, glm::vec3 interfacePoint);  // keeps the node's depth
void keepInParent(Node& node);                      // moves the node completely into its parent, if it fits

// Moves a round button's position up or down, so that it doesn't cover any of these places in the world.
glm::vec3 beside(const std::vector<glm::vec3>& places, glm::vec3 interfacePoint);
