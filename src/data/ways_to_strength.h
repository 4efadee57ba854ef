#pragma once
#include <string>

// Returns `link` if it is open to the lord. Otherwise returns a link to a feature with a similar purpose that is already open.
std::string availableLink(const std::string& link);
