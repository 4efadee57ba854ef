#pragma once
// Names the constants that contain the cost of recruiting a soldier. The client displays the cost, and the servers charge it.
#include <array>

#include "data/EGlobalId.h"

namespace rules {

struct SoldierCost {
  EGlobalId food, wood, iron;
};

inline constexpr std::array soldierCosts{
    SoldierCost{EGlobalId::步兵募兵每人消耗粮草, EGlobalId::步兵募兵每人消耗木头, EGlobalId::步兵募兵每人消耗铁矿},  // infantry
    SoldierCost{EGlobalId::骑兵募兵每人消耗粮草, EGlobalId::骑兵募兵每人消耗木头, EGlobalId::骑兵募兵每人消耗铁矿},  // cavalry
    SoldierCost{EGlobalId::弓兵募兵每人消耗粮草, EGlobalId::弓兵募兵每人消耗木头, EGlobalId::弓兵募兵每人消耗铁矿},  // archers
};

}  // namespace rules
