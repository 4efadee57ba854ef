#pragma once
// The seasonal contest for cities. The player gets tokens for the cities of his clan, and exchanges these tokens for awards.
#include "net/Sender.h"
#include "protocol/world/SeasonCity.h"

namespace GameMsgHandler {

inline const Sender<C2G_SeasonCity_Info> RequestSeasonCountyAttackInfo{"RequestSeasonCountyAttackInfo"};
inline const Sender<C2G_SeasonCity_GetAward> RequestSeasonCountyAttackExchangeAward{"RequestSeasonCountyAttackExchangeAward"};

}  // namespace GameMsgHandler
