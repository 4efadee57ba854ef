#pragma once
#include <string>

// Returns `link`. If it isn't open to the lord yet, returns a link to a feature with a similar purpose instead, if there is one.
std::string availableLink(const std::string& link);
