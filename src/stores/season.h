#pragma once
// The season as the server told it last. The clock never decides which period it is.
#include "protocol/world/Season.h"

namespace season {

const CLS_SeasonInfo& info();
DateTime endOf(int period);                 // long past where there is no such period
std::int64_t scoreOf(ESeasonTopType type);  // the player's; the types of the periods have their numbers

}  // namespace season
