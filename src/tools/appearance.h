#pragma once
// Describes what the player sees, one line per item, so that play scripts can compare two moments:
// - visible texts and images: the path, and for texts also the words and the position
// - lists: the path and the scroll position
// - objects in the world that can be tapped: the name and the position on the screen
#include <functional>
#include <string>
#include <vector>

std::vector<std::string> appearance();

// Scrolls all visible lists to their middle. Returns a function that scrolls them back.
std::function<void()> scrollLists();
