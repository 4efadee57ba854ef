#pragma once
// Latest data of the season from the server. Only the server decides when a period begins, not the client's clock.
#include "protocol/world/Season.h"

namespace season {

const CLS_SeasonInfo& info();
DateTime endOf(int period);                 // a date in the distant past if the period doesn't exist
std::int64_t scoreOf(ESeasonTopType type);  // the player's score

}  // namespace season
