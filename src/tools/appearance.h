#pragma once
// Lists the visible texts and images, one per line: the path, and for texts also the words and the position. Play scripts compare
// two lists to find out what has changed on the screen.
#include <string>
#include <vector>

std::vector<std::string> appearance();
