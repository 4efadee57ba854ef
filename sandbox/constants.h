#pragma once
// Reads constants from the design table GlobalConfig. These functions return a constant as text, integer or decimal number.
#include <cstdint>
#include <string>

#include "data/EGlobalId.h"

const std::string& constant(EGlobalId id);
std::int32_t number(EGlobalId id);
double decimal(EGlobalId id);
