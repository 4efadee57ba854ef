#pragma once
// The numbers of the formulas, out of the constants of the game.
#include "data/EGlobalId.h"

namespace battle_constants {

float number(EGlobalId id, float otherwise = 0);  // where the design data has none

}  // namespace battle_constants
