#pragma once
// Lists what the player owns, one kind per line: "item 64000002: 12". The difference between two lists is what a tap has cost.
#include <string>
#include <vector>

std::vector<std::string> belongings();
