#pragma once
// Latest data of the season from the server. The server decides when a period begins, not the client's clock.
#include "protocol/world/Season.h"

namespace season {

const CLS_SeasonInfo& info();
DateTime endOf(int period);                 // end of a period from 1 to 4; DateTime(0) for other numbers
std::int64_t scoreOf(ESeasonTopType type);  // the player's score in this ranking

}  // namespace season
