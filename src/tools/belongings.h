#pragma once
// Lists what the player owns, such as "item 64000002: 12". Play scripts compare two lists to find out what a tap has cost.
#include <string>
#include <vector>

std::vector<std::string> belongings();
