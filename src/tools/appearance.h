#pragma once
// What a player sees of the interface, a line for each text and picture: its path, and of a text its words and its place. What
// has changed between two such lists has happened to him.
#include <string>
#include <vector>

std::vector<std::string> appearance();
