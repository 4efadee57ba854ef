#pragma once
#include <string>

// Returns `link` if it is open to the lord. Otherwise returns a link to a similar feature, or `link` if there is none.
std::string availableLink(const std::string& link);
