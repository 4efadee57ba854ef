#pragma once
// Reads constants for battles from the table GlobalConfig.
#include "data/EGlobalId.h"

namespace battle_constants {

float number(EGlobalId id, float otherwise = 0);  // returns `otherwise` if the table has no valid number

}  // namespace battle_constants
