#pragma once
// Data from the server about the current season. A season has four periods, from spring (1) to winter (4).
#include "protocol/world/Season.h"

namespace season {

const CLS_SeasonInfo& info();
DateTime endOf(int period);                 // `period`: 1 to 4; for other numbers, returns DateTime(0)
std::int64_t scoreOf(ESeasonTopType type);  // the player's points for this ranking; for the clan ranking, his clan's points

}  // namespace season
