#pragma once
// Keeps what belongs to a place of the world over it.
#include <glm/vec3.hpp>

class Node;

void placeOver(Node& node, glm::vec3 world);  // of the interface, where the main camera shows that place
void moveTo(Node& node, glm::vec3 interfacePoint);  // its depth stays
void keepInParent(Node& node);                      // as a whole, as far as it fits
