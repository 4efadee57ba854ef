#pragma once
#include <string>

// Returns `link` if the player has unlocked its feature. Otherwise returns the link of a similar feature, or `link` if there is
// none.
std::string availableLink(const std::string& link);
