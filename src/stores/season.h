#pragma once
// Latest data from the server about the current season of the game. The server decides when one of the season's four periods
// begins, not the client's clock.
#include "protocol/world/Season.h"

namespace season {

const CLS_SeasonInfo& info();
DateTime endOf(int period);                 // end of a period from 1 to 4; DateTime(0) for other numbers
std::int64_t scoreOf(ESeasonTopType type);  // the player's score in this ranking

}  // namespace season
