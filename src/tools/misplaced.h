#pragma once
// What a player can't read or touch as the interface stands now: texts and controls that are cut, that lie beyond the edge of
// the screen, or that lie on each other.
#include <string>
#include <vector>

class Node;

std::vector<std::string> misplaced();

bool movesByItself(const Node& node);  // what runs over the screen, and what stands in the world
std::string pathOf(const Node& node);  // from its screen on
