#pragma once
// Lists the visible texts and images, one per line: the path, and for texts also the words and the position. The difference
// between two lists is what has changed for the player.
#include <string>
#include <vector>

std::vector<std::string> appearance();
