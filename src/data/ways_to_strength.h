#pragma once
#include <string>

// The link itself, or, while the lord's level hasn't opened it yet, that of what serves the same end until then.
std::string wayToStrength(const std::string& link);
