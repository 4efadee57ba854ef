#pragma once
// The season's contest for cities, and the awards for its tokens.
#include "net/Sender.h"
#include "protocol/world/SeasonCity.h"

namespace GameMsgHandler {

inline const Sender<C2G_SeasonCity_Info> RequestSeasonCountyAttackInfo{"RequestSeasonCountyAttackInfo"};
inline const Sender<C2G_SeasonCity_GetAward> RequestSeasonCountyAttackExchangeAward{"RequestSeasonCountyAttackExchangeAward"};

}  // namespace GameMsgHandler
