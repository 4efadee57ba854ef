#pragma once
// What a player can't read or touch as the interface stands now: texts and controls that are cut, that lie beyond the edge of
// the screen, or that lie on each other.
#include <string>
#include <vector>

std::vector<std::string> misplaced();
