#pragma once
// What the screen of the special activities asks for: the season's contest for cities, and how the other two contests stand.
#include "net/Sender.h"
#include "protocol/world/King.h"
#include "protocol/world/Metro.h"
#include "protocol/world/SeasonCity.h"

namespace GameMsgHandler {

inline const Sender<C2G_SeasonCity_Info> RequestSeasonCountyAttackInfo{"RequestSeasonCountyAttackInfo"};
inline const Sender<C2G_SeasonCity_GetAward> RequestSeasonCountyAttackExchangeAward{"RequestSeasonCountyAttackExchangeAward"};
inline const Sender<C2G_Metro_Info> RequestCountyAttackInfo{"RequestCountyAttackInfo"};
inline const Sender<C2G_King_InfoAcitvity> RequestKingdomBattleInfo{"RequestKingdomBattleInfo"};

}  // namespace GameMsgHandler
