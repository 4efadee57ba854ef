#pragma once
// Finds faults in the layout of the open screens: texts and controls that are cut off, texts that are covered, images without a
// sprite, and buttons without a caption.
#include <string>
#include <vector>

class Node;

std::vector<std::string> misplaced();

// True if the node belongs to a screen with moving texts, or with controls that follow objects in the world.
bool movesByItself(const Node& node);
std::string pathOf(const Node& node);  // path that begins with the node's screen, such as "Page_CityUI/Btn_head"
