#pragma once
// What the player owns, a line for each kind: "item 64000002: 12". Two such lists show what a tap has cost.
#include <string>
#include <vector>

std::vector<std::string> belongings();
