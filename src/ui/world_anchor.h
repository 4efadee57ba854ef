#pragma once
// Keeps what belongs to a place of the world over it.
#include <glm/vec3.hpp>
#include <vector>

class Node;

void placeOver(Node& node, glm::vec3 world);        // of the interface, where the main camera shows that place
void moveTo(Node& node, glm::vec3 interfacePoint);  // its depth stays
void keepInParent(Node& node);                      // as a whole, as far as it fits

// Where a round button covers none of these places of the world: above or below where it would.
glm::vec3 beside(const std::vector<glm::vec3>& places, glm::vec3 interfacePoint);
