#pragma once
// Finds texts and controls that the player can't read or touch: they are cut off, outside the screen, or covered by others.
#include <string>
#include <vector>

class Node;

std::vector<std::string> misplaced();

// True for moving texts, and for controls that follow objects in the world.
bool movesByItself(const Node& node);
std::string pathOf(const Node& node);  // the path begins with the node's screen
