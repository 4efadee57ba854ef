#pragma once
#include <string>

// Returns the navigation link `link` if the player has unlocked the feature that it opens. Otherwise returns a link that opens a
// similar feature, or `link` if there is none.
std::string availableLink(const std::string& link);
